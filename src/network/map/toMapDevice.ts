import { isCutOff } from '@/devices/connections/readConnections';
import type { Device } from '@/domain/devices/Device';
import { formatInTimezone } from '@/platform/dates';
import type { MapDevice } from './mapRecords';

/** Below an icon there is no room for the zone. */
const LAST_SEEN = 'YYYY MMM DD hh:mm A';

/** Who may be silent for a while, was blocked or entered by hand goes down with what it hangs on. */
function isOnline(device: Device): boolean {
  if (device.isOnline && !device.isUnreachable) return true;
  return device.isOnline !== false && !isCutOff(device);
}

export const toMapDevice = (device: Device): MapDevice => ({
  id: device.id,
  label: device.enriched_name,
  icon: device.icon,
  kind: device.enriched_type.identifier,
  isOnline: isOnline(device),
  isDummy: device.isDummy,
  isImportant: device.vital,
  isAlerted: device.is_alerted,
  isLocked: !device.isDummy && !device.isAuthenticated,
  countStatusChange: device.count_status_change ?? 0,
  poeOrRebootable: device.isRebootable || Boolean(device.plugged_in_poe_outlet),
  ip: device.ip ?? '',
  vendor: device.enriched_vendor.name,
  last_seen:
    device.isOnline === false
      ? formatInTimezone(device.last_status_change, device.getAgent()?.timezone, LAST_SEEN)
      : '',
  lastStatusChange: device.last_status_change,
});
