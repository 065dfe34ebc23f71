/*
 * Runs `isOutOfReach` over sites, devices and an unrelated record.
 */
import { expect, it } from 'vitest';
import { isOutOfReach } from './isOutOfReach';

/**
 * Online itself and at its site, so the fields overridden below decide the result.
 */
const device = { agent_id: 7, protocol: 'IP', status: 'ONLINE', agent_status: 'ONLINE' };

// The failed backup has no `agent_id`, so its status is never compared with `ONLINE`.
it.each([
  ['a site that is there', { status: { value: 'ONLINE' } }, false],
  ['an offline site', { status: { value: 'OFFLINE' } }, true],
  ['a device that is there', device, false],
  ['an offline device', { ...device, status: 'OFFLINE' }, true],
  ['a device of an offline site', { ...device, agent_status: 'OFFLINE' }, true],
  ['what was entered by hand', { ...device, protocol: 'DUMMY', status: null }, false],
  ['a backup that failed', { id: 1, status: 'FAILED' }, false],
])('%s', (_, row, isGrey) => {
  expect(isOutOfReach(row)).toBe(isGrey);
});
