import { StatusCell } from '@/kit/table/cells/StatusCell';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { translate } from '../inventory.texts';
import type { ListedDevice } from '../listedRows';
import { deviceState, isDummy, isSiteOnline, stateInWords } from './deviceFacts';

/** "Offline 42 mins" grows older without any news. */
export function DeviceStatusCell({ device }: { device: ListedDevice }) {
  const state = useLive(() => deviceState(device));
  const since = useLive(() => fromNow(device.last_status_change, { withoutSuffix: true }));
  const isUnknown = isDummy(device) || !device.status;
  return (
    <StatusCell
      isOnline={state === 'ONLINE'}
      isIdle={isUnknown || state === 'SILENT' || !isSiteOnline(device)}
      label={
        isUnknown
          ? translate('INVENTORY_DASHBOARD.NOT_COUNTED')
          : [stateInWords(device, state), since].filter(Boolean).join(' ')
      }
    />
  );
}
