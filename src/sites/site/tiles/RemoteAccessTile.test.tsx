/*
 * Presses the tile within a real router that keeps its address in memory, once for a site that may
 * open tunnels and once for one that may not. pressOn sets the limit of the current site, draws
 * the tile and clicks its link, so a site has to be signed in to and chosen before. The tests then
 * look at where the router stands, whether a dialog came and what was tracked.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { memoryLocationPlugin } from '@uirouter/core';
import { servicesPlugin, UIRouterContext, UIRouterReact } from '@uirouter/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import { inject, registerServices } from '@/platform/injector';
import { signInAs } from '../../../../tests/support/sampleSession';
import { fetchAgents } from '../../siteLoading';
import { RemoteAccessTile } from './RemoteAccessTile';

const SITE = 107_001;
const person = userEvent.setup();
const track = vi.spyOn(inject('mixpanelService'), 'track');

/** The screen behind the tile, which another feature brings. */
const router = new UIRouterReact();
router.plugin(servicesPlugin);
router.plugin(memoryLocationPlugin);
router.stateRegistry.register({ name: 'app' });
router.stateRegistry.register({ name: 'app.agent', url: '/site' });
router.stateRegistry.register({ name: 'app.agent.vpn', url: '/vpn' });

async function pressOn(hasTunnels: boolean) {
  const site = inject('agentService').getCurrentAgent();
  // A vpn limit of 1 gives the site the capability that the tile asks for; an empty list takes it
  // away.
  const limit = hasTunnels ? [{ name: 'vpn', value: 1 }] : [];
  site?.updateAgentWith({ feature: { limit } });
  // Layers is drawn beside the tile so that the alert has a place to appear as a dialog.
  render(
    <UIRouterContext.Provider value={router}>
      <RemoteAccessTile />
      <Layers />
    </UIRouterContext.Provider>,
  );
  await person.click(screen.getByRole('link', { name: 'Remote access' }));
}

beforeEach(async () => {
  registerServices({
    router: () => router,
    canOpen: () => () => true,
  });
  await signInAs('owner', { sites: 1 });
  await fetchAgents();
  inject('agentService').setCurrentAgentId(SITE);
  // The router is shared by both tests and the first one leaves it on the VPN screen, so each
  // starts from here again.
  await router.stateService.go('app.agent');
  // Clicks are counted from here, without anything that the set-up may have tracked.
  track.mockClear();
});
afterEach(async () => {
  cleanup();
  await inject('userService').logout();
});

it('leads on where the collector opens tunnels', async () => {
  await pressOn(true);
  await waitFor(() => expect(router.globals.current.name).toBe('app.agent.vpn'));
  expect(track.mock.calls).toEqual([['Dashboard - Remote access Click', undefined]]);
});

it('stays and says why where it does not', async () => {
  await pressOn(false);
  await screen.findByRole('dialog');
  expect(router.globals.current.name).toBe('app.agent');
  expect(track).not.toHaveBeenCalled();
});
