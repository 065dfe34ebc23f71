/*
 * Checks how a partial edit is laid over a row. Each case gives a change and the fields that must
 * come out of it; `toMatchObject` leaves the other fields unchecked.
 */
import { expect, it } from 'vitest';
import { afterDeviceChange } from './afterDeviceChange';

/**
 * Its own vendor differs from the discovered one, so that falling back to the latter can be seen.
 */
const device = {
  id: 1,
  agent_id: 2,
  name: 'Core switch',
  protocol: 'IP',
  vendor: 'Mine',
  vendors: { discovered: 'Cisco' },
  details: { room: 'Cellar', zone: 'North' },
  counters: { sensor_snmp: 2, sensor_tcp: 1 },
  event_profile_ids: [3],
} as const;

it.each([
  ['what was emptied is what was found', { vendor: '' }, { vendor: 'Cisco' }],
  [
    'its other details stay',
    { details: { room: 'Roof' } },
    { details: { room: 'Roof', zone: 'North' } },
  ],
  [
    'its other sensors stay',
    { counters: { sensor_snmp: 3 } },
    { counters: { sensor_snmp: 3, sensor_tcp: 1 } },
  ],
  ['an alert is added once', { event_profile_ids_add: [3, 4] }, { event_profile_ids: [3, 4] }],
])('%s', (_what, change, expected) => {
  // `as const` makes the list readonly, so the record gets a plain copy.
  const record = { ...device, event_profile_ids: [...device.event_profile_ids] };
  expect(afterDeviceChange(record, change)).toMatchObject(expected);
});
