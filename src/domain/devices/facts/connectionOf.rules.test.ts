/*
 * Pins the rules of two pure functions in tables: how status, marks and type become connection
 * flags, and how the settings for silence become a period and a label. Several rows combine
 * conditions to show which one wins, such as a cut-off over the status.
 */
import { describe, expect, it } from 'vitest';
import { connectionOf, statusTimeOf } from './connectionOf';

const ip = { protocol: 'IP' } as const;
const online = { isOnline: true, isUnreachable: false };
const unreachable = { isOnline: true, isUnreachable: true };
const offline = { isOnline: false, isUnreachable: false };
const jammed = { isOnline: null, isUnreachable: false };

it.each([
  ['online', { ...ip, status: 'ONLINE' }, false, online],
  ['offline', { ...ip, status: 'OFFLINE' }, false, offline],
  [
    'silent, with an offline time of its own',
    { ...ip, status: 'OFFLINE', has_custom_offline: true },
    false,
    unreachable,
  ],
  ['silent, of a type that may be', { ...ip, status: 'OFFLINE' }, true, unreachable],
  ['down, whatever it may be', { ...ip, status: 'DOWN', has_custom_offline: true }, true, offline],
  ['cut off while online', { ...ip, status: 'ONLINE', is_jammed: true }, false, jammed],
  ['cut off while down', { ...ip, status: 'DOWN', is_jammed: true }, false, jammed],
  ['of a state that is new to us', { ...ip }, false, {}],
  [
    'a dummy',
    { protocol: 'DUMMY', status: 'ONLINE', is_jammed: true },
    true,
    { isOnline: undefined },
  ],
] as const)('a device that is %s', (_, device, typeMayBeSilent, connection) => {
  // `toEqual` treats an undefined property like a missing one, so the dummy's row would accept an
  // empty object, too.
  expect(connectionOf(device, typeMayBeSilent)).toEqual(connection);
});

describe('the time until a silent device counts as offline', () => {
  const own = { has_custom_offline: true, isOutOfReach: false };
  it.each([
    [{ ...own, grace_period: 5400 }, '1 hr 30 min', 1, 30],
    [{ ...own, grace_period: 3600 }, '1 hr ', 1, 0],
    [{ ...own, grace_period: 150 }, '2 min', 0, 2],
    [{ ...own, grace_period: 59 }, '', 0, 0],
    [{ grace_period: 30, customGracePeriod: 300, isOutOfReach: true }, '5 min', 0, 0],
    [{ grace_period: 30, customGracePeriod: 90, isOutOfReach: false }, '1.5 min', 0, 0],
    [{ grace_period: 30, isOutOfReach: false }, '30 sec', 0, 0],
    [{ grace_period: 30, isOutOfReach: true }, '5 min', 0, 15],
  ])('%j', (silence, status_time, hours, minutes) => {
    // Label and period can have different sources: a `customGracePeriod` of 90 gives 90 / 60 = 1.5
    // min, while the `grace_period` of 30 rounds down to 0 hours and 0 minutes. With an offline
    // time of its own both come from `grace_period`: 5400 seconds are 90 minutes, so 1 hr 30 min.
    expect(statusTimeOf(silence)).toEqual({ status_time, device_grace_period: { hours, minutes } });
  });
});
