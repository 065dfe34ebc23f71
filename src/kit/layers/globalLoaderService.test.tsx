/*
 * Drives globalLoaderService with fake timers and reads from the drawn Layers what a person would
 * see. The service and its `loader` are shared by all tests, so each one resets `toggle` before
 * and hides the loader after. `pass` moves the time and lets React draw, which has to happen
 * before `seen` is read.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { globalLoaderService } from './globalLoaderService';
import { Layers } from './Layers';
import { TvxSpinner } from './TvxSpinner';
import { popOutWindows } from './useNewWindow';

/**
 * The methods don't use `this`, so they work when taken off the service.
 */
const { showLoader, hideLoader, showSuccess, showError } = globalLoaderService;

beforeEach(() => {
  vi.useFakeTimers();
  // It stays as the last test has left it.
  globalLoaderService.loader.toggle = true;
  render(<Layers />);
});
afterEach(() => {
  hideLoader();
  cleanup();
  // hideLoader empties the message 300 ms later; that timer has to run while the timers are still
  // the fake ones.
  vi.runAllTimers();
  vi.useRealTimers();
});

async function pass(milliseconds: number) {
  await act(() => vi.advanceTimersByTimeAsync(milliseconds));
}

/** What a person sees of the loader and its toast. */
function seen(): string {
  const roles = ['dialog', 'alert', 'status'].flatMap((role) => screen.queryAllByRole(role));
  return [...new Set(roles.map((element) => element.textContent))].filter(Boolean).join();
}

it('asks for patience in turns with the message, until told not to', async () => {
  showLoader();
  await pass(100);
  expect(seen()).toBe('Retrieving info...');
  await pass(2000);
  expect(seen()).toBe('Please wait...');
  await pass(2000);
  expect(seen()).toBe('Retrieving info...');

  showLoader('Saving', false);
  await pass(2100);
  // Gives no `toggle`, so the false of the call before still holds and no turn comes after 2000
  // ms.
  showLoader('Sending');
  await pass(2100);
  expect(seen()).toBe('Sending');
});

it.each([
  ['success', showSuccess, 1800, 'status'],
  ['failure', showError, 3000, 'alert'],
] as const)('reports a %s in place of the loader, for a while', async (_, show, time, role) => {
  showLoader('Saving');
  await pass(100);
  show('Core switch');
  await pass(time - 1);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(screen.getByRole(role).textContent).toBe('Core switch');
  // The 1 ms brings the end of the toast, the 300 the emptied message.
  await pass(1 + 300);
  expect(seen()).toBe('');
});

it('reports to the window that the person works in', async () => {
  const page = document.implementation.createHTMLDocument();
  page.hasFocus = () => true;
  const popOut = { document: page, isOpen: true };
  popOutWindows.add(popOut);
  showError('Core switch refused');
  await pass(100);
  // The set is shared, so the window leaves it before the check, which may fail.
  popOutWindows.delete(popOut);
  expect(page.body.textContent).toBe('Core switch refused');
});

it('never shows a failure as a success', async () => {
  showSuccess('Saved');
  showError('Refused');
  await pass(100);
  expect(screen.getByRole('alert').textContent).toBe('Refused');
  expect(globalLoaderService.loader.displaySuccess).toBe(false);
});

it('keeps a new loader when the time of an older toast or message is up', async () => {
  showSuccess('Saved');
  // The toast would end at 1800 and the message at 2000 ms. hideLoader at 1700 and showLoader at
  // 1800 each call off the timer before them, so "Sending" is still there at 6800.
  await pass(1700);
  hideLoader();
  await pass(100);
  showLoader('Sending', false);
  await pass(5000);
  expect(seen()).toBe('Sending');
});

it('makes the spinners inside of screens hide', () => {
  const onHide = vi.fn();
  render(<TvxSpinner displaySpinner onHide={onHide} />);
  // The spinner hears of it within this call, so no time has to pass.
  showLoader('Saving');
  expect(onHide).toHaveBeenCalledOnce();
});
