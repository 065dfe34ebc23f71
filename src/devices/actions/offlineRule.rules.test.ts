import { expect, it } from 'vitest';
import { isLongEnough, type OfflineRule, saveOfflineRule, secondsOf } from './offlineRule';

it.each<[string, string, number | undefined]>([
  ['0', '1', undefined],
  ['', '', undefined],
  ['0', '2', 120],
  ['', '5', 300],
  ['1', '', 3600],
  ['1', '30', 5400],
  ['-1', '90', undefined],
  ['0', '2.5', undefined],
])('%s hours and %s minutes are %s seconds', (hours, minutes, seconds) => {
  const rule = { isCustom: true, hours, minutes };
  expect(isLongEnough(rule)).toBe(seconds !== undefined);
  if (seconds) expect(secondsOf(rule)).toBe(seconds);
});

const rule = (isCustom: boolean, minutes: string): OfflineRule => ({
  isCustom,
  hours: '0',
  minutes,
});
it.each<[string, OfflineRule, OfflineRule, (boolean | number)[]]>([
  ['nothing', rule(true, '5'), rule(true, '5'), []],
  ['another time', rule(true, '5'), rule(true, '10'), [600]],
  ['a rule of its own, with its time', rule(false, '5'), rule(true, '5'), [true, 300]],
  ['the usual rule', rule(true, '5'), rule(false, '5'), [false]],
])('who has changed %s sends just that', async (_what, opened, edited, expected) => {
  const sent: (boolean | number)[] = [];
  const send = async (value: boolean | number) => void sent.push(value);
  await saveOfflineRule({ setCustomOffline: send, setGracePeriod: send }, opened, edited);
  expect(sent).toEqual(expected);
});
