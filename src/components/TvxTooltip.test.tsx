/*
 * Checks that the help opens unasked on a user's first visit, stays closed on the next, and opens
 * again for another user.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { signInAs } from '../../tests/support/sampleSession';
import { TvxTooltip } from './TvxTooltip';

// The session is shared between tests, so it ends here, after the components are gone.
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

const isOpen = () => screen.queryByRole('dialog', { name: 'Network history' }) !== null;

/**
 * Mounts the component anew, so its state starts closed and only what was stored can make a second
 * visit differ from the first.
 */
function visit() {
  cleanup();
  render(
    <TvxTooltip
      app="network"
      tooltipName="history"
      title="Network history"
      template="One bar for each hour"
      scheduleLabel="Get it each month"
    />,
  );
}

it('opens by itself once for each user', async () => {
  await signInAs('owner');
  visit();
  expect(isOpen()).toBe(true);
  visit();
  expect(isOpen()).toBe(false);
  await userEvent.click(screen.getByRole('button', { name: 'Network history' }));
  const switchTab = vi.fn();
  const stop = rootScope.$on('switchMenuTab', switchTab);
  await userEvent.click(screen.getByRole('button', { name: 'Get it each month' }));
  // One call with one argument: the listener gets the broadcast data without an event object
  // before it.
  expect(switchTab.mock.calls).toEqual([[{ menu: 'scheduled' }]]);
  expect(isOpen()).toBe(false);
  stop();

  // The deputy signs in on the same storage, which shows that the owner's mark doesn't count for
  // others.
  await inject('userService').logout();
  await signInAs('deputy');
  visit();
  expect(isOpen()).toBe(true);
});
