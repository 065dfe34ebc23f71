import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { isStateUnknown } from '@/domain/core/isStateUnknown';
import type { Device } from '@/domain/devices/Device';
import { hasDelay } from '../delay/hasDelay';
import { deviceStatus } from './deviceStatus';
import { translate } from './row.texts';
import { siteNameOf } from './siteNameOf';

/** All that a row shows of a device. */
export function readDeviceRow(device: Device) {
  const { enriched_vendor, enriched_model, typeLabel } = device;
  const product = [enriched_vendor.name, enriched_model].filter(Boolean).join(' ');
  const { id, agent_id, isDummy, is_blacklisted } = device;
  return {
    target: { id, agent_id, isDummy, is_blacklisted },
    name: device.enriched_name,
    kind: [typeLabel, product].filter(Boolean).join(' · '),
    icon: deviceTypeIcon(device.icon),
    isFavourite: Boolean(device.favourite),
    isImportant: Boolean(device.vital),
    isSelected: Boolean(device.selected),
    site: siteNameOf(device),
    address: device.ip,
    location: device.computed_location,
    status: isStateUnknown(device.getAgent()) ? lastKnownStatus(device) : deviceStatus(device),
    changes: device.count_status_change ?? 0,
    delay: delayOf(device),
  };
}

/** Where nobody knows how the devices are now, none of them shows green. */
function lastKnownStatus(device: Device): ReturnType<typeof deviceStatus> {
  const { since, ...status } = deviceStatus(device);
  if (!device.isOnline || device.isUnreachable) return status;
  return { ...status, text: translate('KIT.WAS_ONLINE'), variant: 'neutral' };
}

function delayOf(device: Device): string {
  // Of a merged device nobody knows which of its addresses was measured.
  if (!hasDelay(device) || device.protocol !== 'IP') return '';
  const median = device.rtd?.latest_median;
  const isAnswering = device.isOnline && !isStateUnknown(device.getAgent());
  if (!isAnswering || median === undefined) return '–';
  return translate('DEVICE.ROW.DELAY', { median: median || '< 1' });
}
