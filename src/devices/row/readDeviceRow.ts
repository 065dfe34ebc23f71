/*
 * Turns a device into the plain values that a list row shows. Most are copied or joined in place;
 * statusOf decides where the time since the last change belongs, and delayOf chooses between a
 * number, a dash and nothing.
 */
import { deviceStatus } from '@/components/deviceStatus';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { isStateUnknown } from '@/domain/core/isStateUnknown';
import type { Device } from '@/domain/devices/Device';
import { fromNow } from '@/platform/dates';
import { hasDelay } from '../delay/hasDelay';
import { translate } from './row.texts';
import { siteNameOf } from './siteNameOf';

/** All that a row shows of a device. */
export function readDeviceRow(device: Device) {
  const { enriched_vendor, enriched_model, typeLabel } = device;
  // Missing parts are dropped before joining, so a model without a vendor name gets no leading
  // space.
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
    status: statusOf(device),
    changes: device.count_status_change ?? 0,
    delay: delayOf(device),
  };
}

function statusOf(device: Device) {
  // Colour is for what needs a person: an important device that is gone.
  const status = deviceStatus(device, { isImportant: device.vital });
  const since = fromNow(device.last_status_change, { withoutSuffix: true });
  // One duration serves two places: beside the word for OFFLINE and SILENT, on its own for the
  // success variant.
  return {
    ...status,
    /** It belongs to the word. */
    goneFor: ['OFFLINE', 'SILENT'].includes(status.state) ? since : '',
    since: status.variant === 'success' ? since : '',
    explanation: status.state === 'SILENT' ? translate('DEVICE.ROW.MAY_BE_SILENT') : undefined,
  };
}

/**
 * An empty string means that the row has no delay to speak of, a dash that there is none to show
 * at the moment.
 */
function delayOf(device: Device): string {
  // Of a merged device nobody knows which of its addresses was measured.
  if (!hasDelay(device) || device.protocol !== 'IP') return '';
  const median = device.rtd?.latest_median;
  const isAnswering = device.isOnline && !isStateUnknown(device.getAgent());
  if (!isAnswering || median === undefined) return '–';
  // A median of 0 is falsy and shows as "< 1 ms", while 12 gives "12 ms".
  return translate('DEVICE.ROW.DELAY', { median: median || '< 1' });
}
