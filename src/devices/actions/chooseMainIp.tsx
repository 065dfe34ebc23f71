/*
 * Lets a person choose one of a device's addresses in a popup and sends the choice on submit. The
 * popup gets plain values that are read when it opens and reaches the device only through
 * `onChoose`.
 */
import type { Device } from '@/domain/devices/Device';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { translate } from './actions.texts';

/** Of a device with several addresses one stands for it in lists. */
export function chooseMainIp(device: Device): void {
  // A device without an address starts with '', and one without a list gets no options.
  openLayer(MainIpPopup, {
    name: device.enriched_name,
    address: device.ip ?? '',
    addresses: device.ip_addresses ?? [],
    // The arrow function keeps `device` as `this` for the call.
    onChoose: (address: string) => device.setMainIpAddress(address),
  });
}

interface MainIpPopupProps extends OpenedProps {
  name: string;
  address: string;
  addresses: readonly string[];
  onChoose: (address: string) => Promise<unknown>;
}

function MainIpPopup({ name, address, addresses, onChoose, ...layer }: MainIpPopupProps) {
  // The current address is the starting choice.
  const { values, field } = useFormValues({ address });
  return (
    <FormPopup
      open={layer.show}
      onClose={() => layer.onCloseClick()}
      icon="edit"
      title={translate('SELECT_MAIN_IP')}
      subTitle={name}
      submitText={translate('APPLY')}
      onSubmit={() => onChoose(values.address)}
      failed="DEVICE.MAIN_IP.FAILED"
      tracks={['DEVICE_SET_MAIN_IP']}
    >
      <Field label={translate('IP_ADDRESS')} {...field('address')}>
        {(control) => (
          <RadioGroup options={addresses.map((value) => ({ value, title: value }))} {...control} />
        )}
      </Field>
    </FormPopup>
  );
}
