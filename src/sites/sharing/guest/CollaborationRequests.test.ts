/*
 * Checks in the opened application that the delayed way home after an accepted offer is dropped
 * once the user has set out for another screen. That screen is held back by a promise which the
 * test resolves itself, so the delay runs out in the middle of the transition.
 */
import { fireEvent, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../../tests/support/openApplication';

afterEach(() => {
  vi.useRealTimers();
  inject('userService').logout();
});

it('whoever goes on to a slow screen after an answer is not led home from there', async () => {
  await openApplication('owner', '/shared-with-you', { sites: 1 });
  const { stateService, transitionService, globals } = inject('router');
  const answers = await screen.findAllByRole('button', { name: /^Answer about/ });
  await userEvent.click(answers[0] as HTMLElement);
  const accept = await screen.findByRole('button', { name: 'Accept' });
  // Faked only once the popup stands; shouldAdvanceTime keeps the clock running, so that
  // findByText can still wait.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  fireEvent.click(accept);
  await screen.findByText('The site is among yours now');
  let load = () => {};
  const isLoaded = new Promise<void>((resolve) => {
    load = resolve;
  });
  transitionService.onStart({ to: 'app.account' }, () => isLoaded);
  const visit = stateService.go('app.account');
  // Well past the 2000 ms after which the screen would lead home, while the transition is still
  // open.
  await vi.advanceTimersByTimeAsync(5000);
  load();
  await visit;
  expect(globals.current.name).toBe('app.account');
});
