/*
 * Opens a site whose scripts are held back, moves on to a second one whose scripts come at once,
 * then lets the first ones arrive. The second site must still be the current one.
 */
import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

/**
 * Hoisted, because the mock's factory runs before the rest of this module and needs the object by
 * then.
 */
const scripts = vi.hoisted(() => ({ arrival: Promise.resolve() }));
vi.mock('@/components/neededScript', () => ({
  async neededScript<Module>(load: () => Promise<Module>) {
    // Read at the moment of the call, so a load that waits already keeps its old promise when the
    // test puts in a new one.
    await scripts.arrival;
    return load();
  },
}));

afterEach(() => inject('userService').logout());

it('a site that was left before its scripts came does not end the next one', async () => {
  await openApplication('owner', '/sites', { sites: 2, devices: 5 });
  const { globals } = inject('router');
  let arrive = () => {};
  scripts.arrival = new Promise((resolve) => {
    arrive = resolve;
  });
  location.hash = '/site/107001';
  await waitFor(() => expect(globals.transition).toBeTruthy());
  // Held before the next address replaces the transition. It is expected to be rejected, which
  // must not fail the test.
  const left = globals.transition.promise.catch(() => {});

  scripts.arrival = Promise.resolve();
  location.hash = '/site/107002';
  await screen.findByRole('heading', { name: 'Riverside Office' });
  arrive();
  await left;
  expect(inject('agentService').getCurrentAgentID()).toBe(107_002);
});
