/*
 * Opens a form popup with a single field for an outlet's own name. editOutletName reads the label
 * and the present name once and keeps both ids inside onSave, so the popup deals with nothing but
 * text and reports failure through its own text key.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { outletName } from './outletControl';
import { translate } from './outlets.texts';

export function editOutletName(hostId: number, outletId: string): void {
  const outlet = inject('deviceService').getDevice(hostId)?.outlet[outletId];
  openLayer(OutletNamePopup, {
    outlet: outlet && outletName(outlet),
    name: outlet?.custom_name ?? '',
    // Blanks around the name are cut off here, so " Till " is sent as "Till".
    onSave: (name: string) =>
      inject('outletService').setOutletCustomName(hostId, outletId, name.trim()),
  });
}

interface OutletNamePopupProps extends OpenedProps {
  /**
   * Undefined when the host or the outlet was not found on opening; the popup then has no
   * subtitle.
   */
  outlet: string | undefined;
  name: string;
  onSave: (name: string) => Promise<unknown>;
}

function OutletNamePopup({ outlet, name, onSave, show, onCloseClick }: OutletNamePopupProps) {
  // The name from the props is only the starting value; what is typed lives in values until it is
  // submitted.
  const { values, field } = useFormValues({ name });
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={translate('ADD_CUSTOM_NAME')}
      subTitle={outlet}
      submitText={translate('APPLY')}
      onSubmit={() => onSave(values.name)}
      failed="OUTLET.NOT_NAMED"
    >
      <Field label={translate('NAME')} {...field('name')}>
        {(control) => <Input placeholder={translate('OUTLET_PLACEHOLDER')} {...control} />}
      </Field>
    </FormPopup>
  );
}
