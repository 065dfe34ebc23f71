import '../actions/actions.texts';
import { useState } from 'react';
import { store } from '@/domain/core/store';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { TickField } from '@/kit/form/TickField';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { inject } from '@/platform/injector';
import type { DeviceHost } from '../detail/DeviceHost';
import { translate } from './information.texts';
import { discoveredSerial } from './serialNumber';

const LONGEST = 32;

interface EditSerialProps extends OpenedProps, Pick<DeviceHost, 'onDeviceUpdate'> {
  deviceId: number;
}

/** The serial number that people have read on the device, in place of the one it tells. */
export function EditSerial({ show, onCloseClick, deviceId, onDeviceUpdate }: EditSerialProps) {
  const [{ own, discovered }] = useState(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return { own: device?.user_serial, discovered: device ? discoveredSerial(device) : '' };
  });
  const [isDiscovered, setDiscovered] = useState(!own);
  const [text, setText] = useState(own || discovered);
  const label = translate('SERIAL_NUMBER');

  async function save() {
    const device = inject('deviceService').getDevice(deviceId);
    if (!device) throw new Error('The device is gone');
    const user_serial = isDiscovered ? null : text;
    await device.setProperties({ user_serial });
    const serial = (isDiscovered ? discovered : text) || null;
    store.dispatch(
      deviceActions.updateDevicesSerialNumber({ devices: [{ id: deviceId, serial }] }),
    );
    onDeviceUpdate?.({ details: { serial } });
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={translate('EDIT_FIELD', { field: label })}
      submitText={translate('APPLY')}
      onSubmit={save}
      failed="DEVICE.EDIT.FAILED"
    >
      <Field
        label={label}
        maxLength={LONGEST}
        value={text}
        onChange={(typed) => {
          setText(typed);
          setDiscovered(false);
        }}
      >
        {(control) => <Input autoComplete="off" {...control} />}
      </Field>
      <TickField
        label={translate('DISCOVERED_AUTOMATICALLY')}
        value={isDiscovered}
        onChange={(isTicked) => {
          setDiscovered(isTicked);
          if (isTicked) setText(discovered);
        }}
      />
    </FormPopup>
  );
}
