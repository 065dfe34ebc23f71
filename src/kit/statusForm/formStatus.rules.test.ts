/*
 * Runs lists of events through the status rules and checks the status or the colours that come
 * out. Nothing is rendered, since both functions are pure.
 */
import { expect, it } from 'vitest';
import {
  computeColor,
  type FormEvent,
  type FormStatus,
  nextStatus,
  restingStatus,
} from './formStatus';

/**
 * Plays the events in order, each on the result of the one before, beginning at rest with the
 * parts of `start` laid over it.
 */
const after = (events: FormEvent[], start: Partial<FormStatus> = {}) =>
  events.reduce(nextStatus, { ...restingStatus, ...start });

it('takes no notice of anything but its value while it is disabled', () => {
  const busy: FormEvent[] = [
    { type: 'hover', flag: true },
    { type: 'focus', flag: true },
    { type: 'error', flag: true },
    { type: 'change', value: 'a' },
  ];
  // Of the four events only the change of value leaves a trace.
  const disabled = { ...restingStatus, behaviour: 'disabled', active: 'activeOn' };
  expect(after(busy, { behaviour: 'disabled' })).toEqual(disabled);
  // The error that came while disabled is not remembered: enabling gives "enabled".
  expect(after([...busy, { type: 'enable' }], { behaviour: 'disabled' }).behaviour).toBe('enabled');
});

// Text and icon differ only under the pointer. The rows with two events check that the second
// undoes the first.
it.each<[FormEvent[], string, string]>([
  [[], 'medium-gray', 'medium-gray'],
  [[{ type: 'hover', flag: true }], 'medium-gray', 'light-blue'],
  [[{ type: 'focus', flag: true }], 'light-blue', 'light-blue'],
  [[{ type: 'change', value: 'a' }], 'light-blue', 'light-blue'],
  [
    [
      { type: 'change', value: 'a' },
      { type: 'change', value: '' },
    ],
    'medium-gray',
    'medium-gray',
  ],
  [[{ type: 'error', flag: true }], 'offline', 'offline'],
  [
    [
      { type: 'error', flag: true },
      { type: 'error', flag: false },
    ],
    'medium-gray',
    'medium-gray',
  ],
  [[{ type: 'disable' }], 'section-gray', 'section-gray'],
])('after %j its text is %s and its icon %s', (events, textColor, iconColor) => {
  expect(computeColor(after(events))).toEqual({ textColor, iconColor });
});
