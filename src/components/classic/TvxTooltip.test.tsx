/*
 * Checks that help opens unasked only on a user's first visit. The mark of having seen it outlives
 * both unmounting and signing out, and it belongs to one user, so the next one starts afresh.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { TvxTooltip } from './TvxTooltip';

afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

const isOpen = () => screen.queryByRole('dialog', { name: 'Network history' }) !== null;

/**
 * Unmounts the tooltip of the visit before, so that its open state cannot carry over and only the
 * stored mark counts.
 */
function visit() {
  cleanup();
  render(
    <TvxTooltip
      app="network"
      tooltipName="history"
      title="Network history"
      template="One bar for each hour"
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
  expect(isOpen()).toBe(true);

  await inject('userService').logout();
  await signInAs('deputy');
  visit();
  expect(isOpen()).toBe(true);
});
