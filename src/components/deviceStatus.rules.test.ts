/*
 * Fixes the word and the colour that a device gets for each state of its connection, now and when
 * its site is away. Plain objects with only the needed fields stand for devices.
 */
import { expect, it } from 'vitest';
import { deviceStatus, onlineOrOffline } from './deviceStatus';

// In the past only "online" changes its word; "offline" keeps it and loses just its colour.
it.each([
  ['online', { isOnline: true }, 'Online success', 'Was online neutral'],
  ['offline', { isOnline: false }, 'Offline negative', 'Offline neutral'],
  ['silent', { isOnline: true, isUnreachable: true }, 'Silent neutral', 'Silent neutral'],
  ['kept off the network', { isOnline: null }, 'Blocked neutral', 'Blocked neutral'],
  ['entered by hand', {}, 'Not monitored neutral', 'Not monitored neutral'],
])('one that is %s has the same word and colour everywhere', (_, device, now, past) => {
  // Even a false `isPast` counts as given, so the default that asks the device's agent is not
  // used.
  const told = (isPast: boolean) => {
    const { word, variant } = deviceStatus(device, { isPast });
    return `${word} ${variant}`;
  };
  expect([told(false), told(true)]).toEqual([now, past]);
});

it('one that is gone stands out in the list of devices only if it is important', () => {
  const told = (isImportant: boolean, isPast: boolean) =>
    deviceStatus({ isOnline: false }, { isImportant, isPast }).variant;
  // Negative needs both: important, and known to be gone now. Either one missing makes it neutral.
  expect([told(true, false), told(false, false), told(true, true)]).toEqual([
    'negative',
    'neutral',
    'neutral',
  ]);
});

it.each([
  ['one that is merely silent is online', true, 'Online success'],
  ['one that is kept off the network is offline', null, 'Offline negative'],
])('where only online or offline is told, %s', (_, isOnline, expected) => {
  // The first device is also unreachable, which `deviceStatus` alone would call "Silent";
  // `onlineOrOffline` passes on only `isOnline`. It also turns null into false, hence "Offline"
  // and not "Blocked".
  const device = { isOnline, isUnreachable: isOnline === true, getAgent: () => undefined };
  const { word, variant } = onlineOrOffline(device);
  expect(`${word} ${variant}`).toBe(expected);
});
