/*
 * Derives a device's earlier events from its id and the service's start alone, so the same device
 * gets the same ones each time. They are added by kind and not by time, so a caller that needs an
 * order has to sort them.
 */
import type { Device } from '../devices/devices.records';

export interface NetworkEvent {
  event: string;
  timestamp: string;
  details?: object;
}

const HOUR = 3_600_000;
const SWITCH = 8;

export const eventAt = (event: string, at: number, details?: object): NetworkEvent => ({
  event,
  timestamp: new Date(at).toISOString(),
  ...(details && { details }),
});

/** What else befell a device in the days before the service began: addresses and configurations. */
export function networkEvents(device: Device, start: number): NetworkEvent[] {
  const { id, hw_address, ip_addresses, user_type } = device;
  // Without an address there is neither a change nor a conflict.
  const [ip] = ip_addresses;
  const before = (hours: number) => start - hours * HOUR;
  const events: NetworkEvent[] = [];
  if (ip && id % 3 === 0) {
    const old = ip.replace(/\d+$/, String(200 + (id % 50)));
    const addresses = { ip_addresses: { new: [ip], old: [old] } };
    events.push(eventAt('IP_CHANGE', before(20 + (id % 90)), addresses));
  }
  // These ids also pass the test for 3. For id 12 the conflict is found 36 hours before the start,
  // resolved at 34, and the address changes at 32.
  if (ip && id % 6 === 0) {
    const rivals = [{ mac: hw_address, id }, { mac: '3c:a6:f6:10:7b:02' }];
    const conflict = [{ ip, conflicting_devices: rivals }];
    events.push(eventAt('IP_CONFLICT_DETECTION', before(24 + (id % 90)), conflict));
    events.push(eventAt('IP_CONFLICT_RESOLUTION', before(22 + (id % 90))));
  }
  if (user_type === SWITCH) {
    events.push(eventAt('CONFIGURATION_MISALIGNMENT', before(50 + (id % 40))));
    events.push(eventAt('CONFIGURATION_CHANGE', before(49 + (id % 40))));
  }
  return events;
}
