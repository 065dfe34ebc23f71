/*
 * Checks the arithmetic and the saving of an offline rule without a form or a real device: typed
 * hours and minutes against the seconds they make, and a fake device against the values it is
 * sent.
 */
import { expect, it } from 'vitest';
import { isLongEnough, saveOfflineRule, secondsOf } from './offlineRule';

// Undefined marks a rule that must be refused: 0 hours and 1 minute are whole numbers, yet only 60
// seconds.
it.each<[string, string, number | undefined]>([
  ['0', '1', undefined],
  ['', '', undefined],
  ['0', '2', 120],
  ['', '5', 300],
  ['1', '', 3600],
  ['1', '30', 5400],
  ['-1', '90', undefined],
  ['0', '2.5', undefined],
  ['0', '2,5', undefined],
  ['0', ' 1,000 ', 60_000],
  ['e', '5', undefined],
])('%s hours and %s minutes are %s seconds', (hours, minutes, seconds) => {
  const rule = { isCustom: true, hours, minutes };
  expect(isLongEnough(rule)).toBe(seconds !== undefined);
  if (seconds) expect(secondsOf(rule)).toBe(seconds);
});

it.each<[string, boolean, (boolean | number)[]]>([
  ['a rule of its own goes with its time', true, [true, 300]],
  ['the usual rule goes alone', false, [false]],
])('%s', async (_what, isCustom, expected) => {
  // Both setters write into one list, so it shows the order of the calls as well as a grace period
  // that was not sent.
  const sent: (boolean | number)[] = [];
  const send = async (value: boolean | number) => void sent.push(value);
  const device = { setCustomOffline: send, setGracePeriod: send };
  await saveOfflineRule(device, { isCustom, hours: '0', minutes: '5' });
  expect(sent).toEqual(expected);
});
