/*
 * Shows the access keys of the selection and opens KeysPopup to set them. The popup gives a
 * purpose and credentials to save, which looks up the devices and passes them to setKeys together
 * with the ways to read them again, pass on news and tell the outcome.
 */
import { use } from 'react';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import type { Credentials } from '@/domain/devices/unlockDevice';
import { openLayer } from '@/kit/layers/openLayer';
import { DeviceNewsContext, DeviceSource } from '../row/DeviceSource';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import { KeysPopup } from './KeysPopup';
import { setKeys } from './setKeys';
import type { KeysValue } from './summarizeKeys';

interface KeysPropertyProps {
  deviceIds: readonly number[];
  value: KeysValue | undefined;
}

/** Whether the selected devices are unlocked, and the way to give all of them one user and password. */
export function KeysProperty({ deviceIds, value }: KeysPropertyProps) {
  const getDevice = use(DeviceSource);
  const onNews = use(DeviceNewsContext);
  const tell = useTellOutcome();
  // Looks the devices up when the form is sent, not when it is opened. An id without a device is
  // left out.
  const save = (purpose: string, credentials: Credentials) =>
    setKeys(
      deviceIds.flatMap((id) => getDevice(id) ?? []),
      purpose,
      credentials,
      { getDevice, onNews, tell },
    );

  // Until the value is there a press does nothing, because the popup needs its purposes.
  return (
    <ColumnProperty
      property={translate('EDIT_COLUMN.ACCESS_KEYS')}
      value={value}
      onEdit={() =>
        value &&
        openLayer(KeysPopup, { purposes: value.purposes, count: deviceIds.length, onSave: save })
      }
    />
  );
}
