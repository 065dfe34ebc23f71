import '../actions/actions.texts';
import { useState } from 'react';
import { store } from '@/domain/core/store';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { deviceThunks } from '@/domain/devices/store/deviceThunks';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { TickField } from '@/kit/form/TickField';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import type { DeviceHost } from '../detail/DeviceHost';
import { translate } from './information.texts';

const LONGEST = 32;

interface EditSerialProps extends OpenedProps, Pick<DeviceHost, 'onDeviceUpdate'> {
  agentId: number;
  deviceId: number;
  /** What people have typed, and what the device tells by itself. */
  own: string | null | undefined;
  discovered: string;
  /** An emptied number gives way to the discovered one, instead of covering it. */
  emptyIsNone?: boolean;
}

/** The serial number that people have read on the device, in place of the one it tells. */
export function EditSerial({
  show,
  onCloseClick,
  agentId,
  deviceId,
  own,
  discovered,
  emptyIsNone = false,
  onDeviceUpdate,
}: EditSerialProps) {
  const [isDiscovered, setDiscovered] = useState(!own);
  const [text, setText] = useState(own || discovered);
  const label = translate('SERIAL_NUMBER');
  const isNew = !own && !discovered;

  async function save() {
    const typed = isDiscovered || (emptyIsNone && text.trim() === '') ? null : text;
    const { updateDeviceSerialNumber } = deviceThunks;
    await store.dispatch(updateDeviceSerialNumber({ agentId, deviceId, serial: typed }));
    const serial = (typed ?? discovered) || null;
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
      title={translate(isNew ? 'ADD_FIELD' : 'EDIT_FIELD', { field: label })}
      submitText={translate(isNew ? 'ADD' : 'APPLY')}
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
        {(control) => (
          <Input
            autoComplete="off"
            {...control}
            // The window gives the field the focus by itself: only a person's press or key counts.
            onClick={() => setDiscovered(false)}
            onKeyUp={({ key }) => key === 'Tab' && setDiscovered(false)}
          />
        )}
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
