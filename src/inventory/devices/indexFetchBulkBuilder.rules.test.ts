/*
 * Checks how devices are split into bulks: the sizes, that nobody is lost or asked twice, and who
 * is left out.
 */
import { expect, it } from 'vitest';
import { indexFetchBulkBuilder } from './indexFetchBulkBuilder';

const online = { status: 'ONLINE', agent_status: 'ONLINE' } as const;
/**
 * Counts on across sites and cases, so no two devices share an id.
 */
let id = 0;
const site = (agent_id: number, count: number) =>
  Array.from({ length: count }, () => ({ id: ++id, agent_id, ...online }));

// Sites of 5, 1 and 20 give 2+1+2=5, then 2+2=4, then 1+2=3, and the last 14 go in pairs.
it.each([
  ['two of each site at a time', [5, 1, 20], [5, 4, 3, 2, 2, 2, 2, 2, 2, 2]],
  ['no more sites once there are ten', [3, 3, 3, 3, 3, 3], [10, 7, 1]],
  ['a pair is never parted', [1, 2, 2, 2, 2, 2], [11]],
  ['nobody', [], []],
])('asks %s', (_what, counts, sizes) => {
  const devices = counts.flatMap((count, index) => site(index + 1, count));
  const bulks = indexFetchBulkBuilder(
    devices.map((device) => device.id),
    devices,
  );
  expect(bulks.map(({ length }) => length)).toEqual(sizes);
  expect(new Set(bulks.flat().map(([, deviceId]) => deviceId)).size).toBe(devices.length);
});

it('asks only who can answer', () => {
  const device = { agent_id: 1, ...online };
  const devices = [
    { ...device, id: 1 },
    { ...device, id: 2, agent_status: 'OFFLINE' },
    { ...device, id: 3, status: 'OFFLINE' as const },
    { ...device, id: 4 },
  ];
  // Device 4 could answer but is not among the supported ids.
  expect(indexFetchBulkBuilder([1, 2, 3], devices)).toEqual([[['1', 1]]]);
});
