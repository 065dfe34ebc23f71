/*
 * Carries out an order by looking up its name in a table and running the entry on the device. An
 * entry may still refuse with a 409 when the device does not meet its own condition.
 */
import { merge } from '../core/merge';
import { notFound, Refusal } from '../core/refusal';
import type { Device } from '../devices/devices.records';

const ANDROID_SCREEN = 63;

/** What a device can be told to do. */
const ORDERS: Record<string, (device: Device) => void> = {
  reboot: (device) => device.restart(),
  'update-firmware'(device) {
    const { firmware_update, firmware_version } = device.details as Firmware;
    if (firmware_update !== 'AVAILABLE') throw new Refusal(409, 'UP_TO_DATE');
    // Raises the last run of digits by one: 4.3.19 becomes 4.3.20. A missing version stays
    // undefined.
    merge(device.details, {
      firmware_update: 'UP_TO_DATE',
      firmware_version: firmware_version?.replace(/\d+$/, (last) => String(Number(last) + 1)),
    });
    device.restart();
  },
  'terminate-application'({ internal_type }) {
    if (internal_type !== ANDROID_SCREEN) throw new Refusal(409, 'NOT_SUPPORTED');
  },
};

interface Firmware {
  firmware_update?: string;
  firmware_version?: string;
}

export function tell(device: Device, order: string): void {
  const act = ORDERS[order];
  // An unknown order is refused first, whether or not the device is online.
  if (!act) throw notFound('action');
  if (device.status !== 'ONLINE') throw new Refusal(409, 'DEVICE_OFFLINE');
  act(device);
}
