/*
 * Lets a client read SNMP values of a device and list its sensors from the shared records. A
 * single value goes through readValue, which asks the timeline, and a null from there becomes a
 * 504 Refusal.
 */
import type { World } from '../core/records';
import { Refusal } from '../core/refusal';
import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import { refuseBeyondLimit } from '../sites/sensorLimit';
import { STORAGE, UPTIME } from './snmp.records';

export const addRoutes: AddRoutes = ({ device, world }) => {
  // Registered before addCollection, because Hono runs matching handlers in the order of
  // registration and the limit has to be tested first.
  device.post('/oid-sensor', async (c, next) => {
    refuseBeyondLimit(c.var.site);
    await next();
  });
  addCollection(device, '/oid-sensor', (c) => world.records.oid_sensors.get(c.var.device));

  device.get('/oid/:oid', (c) => {
    const { oid } = c.req.param();
    const value = readValue(world, c.var.device, oid);
    if (value === null) throw new Refusal(504, 'DEVICE_UNREACHABLE', 'The device does not answer');
    return c.json({ [oid]: { value: String(Math.round(value)), enum_value: null } });
  });
};

const TRAFFIC = { low: 1, high: 400, rhythm: 'WORK' } as const;
const FILL = { low: 30, high: 99, rhythm: 'FILLING' } as const;

function readValue({ records: { timeline }, now }: World, device: Device, oid: string) {
  // In hundredths of a second.
  if (oid === UPTIME) {
    // Milliseconds divided by 10: a device whose condition began 5000 ms ago reports 500.
    return timeline.isHeard(device) ? (now() - timeline.conditionOf(device).since) / 10 : null;
  }
  return timeline.valueOf(device, { name: oid, ...(oid === STORAGE ? FILL : TRAFFIC) });
}
