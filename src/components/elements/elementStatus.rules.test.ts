/*
 * Checks the order of precedence in elementStatus, mostly with states that set two fields at once,
 * so that the expected label shows which one wins.
 */
import { expect, it } from 'vitest';
import { type ElementState, elementStatus } from './elementStatus';

it.each<[string, ElementState, string | undefined]>([
  ['blocked before restarting', { isJammed: true, isOnRebooting: true }, 'BLOCKED_STATUS'],
  ['restarting before online', { isOnline: true, isOnRebooting: true }, 'REBOOTING_STATUS'],
  ['one that may be silent as silent', { isOnline: true, isUnreachable: true }, 'KIT.SILENT'],
  ['that nobody knows', { isOnline: null }, 'UNKNOWN_STATUS'],
  ['a person as away', { isOnline: false, groupType: 'PERSON' }, 'AWAY_STATUS'],
  ['nothing of a family', { isOnline: true, groupType: 'FAMILY' }, undefined],
  ['nothing without a state', {}, undefined],
])('tells %s', (_, state, expected) => {
  // For a family and for an empty state the whole status is undefined, not just its label.
  expect(elementStatus(state)?.label).toBe(expected);
});
