/*
 * Checks the replacements for `AbortSignal.any` and `URL.canParse`. Before each test both
 * built-ins are blanked and the module is loaded afresh, so that its own versions are put in
 * place; afterwards the built-ins return.
 */
import { getEventListeners } from 'node:events';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const { any } = AbortSignal;
const { canParse } = URL;

beforeEach(async () => {
  Object.assign(AbortSignal, { any: undefined });
  Object.assign(URL, { canParse: undefined });
  // A cached module would not run its `??=` lines again, and from the second test on both
  // functions would stay undefined.
  vi.resetModules();
  await import('./standIns');
  expect(AbortSignal.any).not.toBe(any);
});
afterEach(() => {
  Object.assign(AbortSignal, { any });
  Object.assign(URL, { canParse });
});

test('a combined signal ends with the first of its own, and lets go of the others', () => {
  const [session, screen] = [new AbortController(), new AbortController()];
  const combined = AbortSignal.any([session.signal, screen.signal]);
  expect(combined.aborted).toBe(false);
  screen.abort('left');
  expect(combined.reason).toBe('left');
  // The listener was registered with the combined signal, whose end removes it, though the session
  // itself goes on.
  expect(getEventListeners(session.signal, 'abort')).toEqual([]);
  session.abort('signed out');
  expect(combined.reason).toBe('left');
});

test('one signal alone gets no listener', () => {
  const session = new AbortController();
  const combined = AbortSignal.any([session.signal]);
  expect(getEventListeners(session.signal, 'abort')).toEqual([]);
  session.abort('signed out');
  expect(combined.reason).toBe('signed out');
});

test('one that has ended before ends the combined one at once', () => {
  const session = new AbortController();
  const combined = AbortSignal.any([session.signal, AbortSignal.abort('late')]);
  expect(combined.reason).toBe('late');
  // The session comes first and does get a listener; the second signal, already ended, takes it
  // away again.
  expect(getEventListeners(session.signal, 'abort')).toEqual([]);
  expect(AbortSignal.any([]).aborted).toBe(false);
});

test.each([
  ['https://cell.example/a', undefined, true],
  ['/a', 'https://cell.example', true],
  ['/a', undefined, false],
  ['https://', undefined, false],
])('%s beside %s is an address: %s', (address, base, isOne) => {
  expect(URL.canParse(address, base)).toBe(isOne);
});
