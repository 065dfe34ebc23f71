import { StatusCell } from '@/kit/table/cells/StatusCell';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import { translate } from '../inventory.texts';
import type { ListedDevice } from '../listedRows';
import { capitalize } from '../rules/typedRule';
import { isDummy, isOnline, isSiteOnline } from './deviceFacts';

/** "Offline 42 mins" grows older without any news. Of an offline site nobody knows how its devices are. */
export function DeviceStatusCell({ device }: { device: ListedDevice }) {
  const { status, last_status_change } = device;
  const since = useLive(() => fromNow(last_status_change, { withoutSuffix: true }));
  const isUnknown = isDummy(device) || !status;
  return (
    <StatusCell
      isOnline={isOnline(device)}
      isIdle={isUnknown || !isSiteOnline(device)}
      label={
        isUnknown
          ? translate('INVENTORY_DASHBOARD.NOT_COUNTED')
          : [capitalize(status), since].filter(Boolean).join(' ')
      }
    />
  );
}
