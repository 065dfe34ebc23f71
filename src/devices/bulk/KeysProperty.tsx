import { use } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import { writeAll } from '@/api/writeAll';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import { type Credentials, sendCredentials } from '@/domain/devices/unlockDevice';
import { openLayer } from '@/kit/layers/openLayer';
import { DeviceSource } from '../row/DeviceSource';
import { siteNameOf } from '../row/siteNameOf';
import type { KeysValue } from './accessKeys';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import { KeysPopup } from './KeysPopup';
import { deviceSummary } from './useDeviceSummary';

interface KeysPropertyProps {
  deviceIds: readonly number[];
  value: KeysValue | undefined;
}

/** Whether the selected devices are unlocked, and the way to give all of them one user and password. */
export function KeysProperty({ deviceIds, value }: KeysPropertyProps) {
  const getDevice = use(DeviceSource);
  const tell = useTellOutcome();
  const what = translate('EDIT_COLUMN.ACCESS_KEYS');

  async function save(purpose: string, credentials: Credentials) {
    const devices = deviceIds.flatMap((id) => getDevice(id) ?? []);
    await writeAll(devices, (device: Device) => sendCredentials(device, purpose, credentials), {
      failed: 'EDIT_COLUMN.KEYS_NOT_SENT',
      nameOf: (device) => device.enriched_name,
      siteOf: siteNameOf,
      tell: (outcome) =>
        tell({
          outcome,
          done: 'EDIT_COLUMN.KEYS_SENT',
          refused: 'EDIT_COLUMN.KEYS_NOT_SENT',
          what,
        }),
    });
    renewAnswers([deviceSummary]);
  }
  return (
    <ColumnProperty
      property={what}
      value={value}
      onEdit={() =>
        value &&
        openLayer(KeysPopup, { purposes: value.purposes, count: deviceIds.length, onSave: save })
      }
    />
  );
}
