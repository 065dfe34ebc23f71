/*
 * Turns the status of a device into a coloured label with the time since its last change, both
 * read through useLive.
 */
import { StatusCell } from '@/kit/table/cells/StatusCell';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { translate } from '../inventory.texts';
import type { ListedDevice } from '../listedRows';
import { listedStatus } from './deviceFacts';

/** "Offline 42 mins" grows older without any news. */
export function DeviceStatusCell({ device }: { device: ListedDevice }) {
  const { state, word, variant } = useLive(() => listedStatus(device));
  const since = useLive(() => fromNow(device.last_status_change, { withoutSuffix: true }));
  // A device that is not monitored gets a fixed text without a time. Otherwise an empty word or
  // time is dropped before joining.
  return (
    <StatusCell
      isOnline={state === 'ONLINE'}
      isIdle={variant === 'neutral'}
      label={
        state === 'NOT_MONITORED'
          ? translate('INVENTORY_DASHBOARD.NOT_COUNTED')
          : [word, since].filter(Boolean).join(' ')
      }
    />
  );
}
