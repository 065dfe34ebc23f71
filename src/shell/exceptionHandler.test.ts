/*
 * Dispatches made-up error events on the window and checks what recordUncaughtErrors leaves on the
 * page and sends to the desktop shell. The ignored events come first, so that any call at all
 * would show.
 */
import { expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import '../../tests/support/sampleSession';
import { recordUncaughtErrors } from './exceptionHandler';

/**
 * Without cancelable, preventDefault would have no effect and defaultPrevented would stay false.
 */
const rejection = (reason: unknown) =>
  Object.assign(new Event('unhandledrejection', { cancelable: true }), { reason });

it('records what nobody caught, but not work that nobody waits for any more', () => {
  const place = document.body.appendChild(document.createElement('div'));
  place.id = 'exception_handler';
  const told = vi.spyOn(inject('electronEventService'), 'sendEventToElectron');
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  recordUncaughtErrors();

  for (const reason of [undefined, AbortSignal.abort().reason]) {
    const event = rejection(reason);
    dispatchEvent(event);
    expect(event.defaultPrevented).toBe(true);
  }
  dispatchEvent(new ErrorEvent('error', { message: 'ResizeObserver loop limit exceeded' }));
  expect(told).not.toHaveBeenCalled();

  dispatchEvent(rejection(new Error('no port')));
  expect(place.getAttribute('trace')).toBe('exception: Error: no port; cause: unhandled rejection');
  // This event carries no error object, so its message is recorded, and the trace of the rejection
  // is overwritten.
  dispatchEvent(new ErrorEvent('error', { message: 'Script error.' }));
  expect(place.getAttribute('trace')).toBe('exception: Script error.; cause: error');
  expect(told.mock.calls.map(([name]) => name)).toEqual(['exception', 'exception']);
});
