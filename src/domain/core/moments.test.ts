/*
 * Takes a sample session through sign-in, the opening of a site, the loss of a device and
 * sign-out, and checks which registered moments are called and when their lifetimes end. A second
 * run lets two requests fail and expects the site to open all the same.
 */
import { waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { devicesRemoved } from '../devices/openSite/takeInDevices';
import { registerMoments } from './moments';

const SITE = 107_001;

it('features follow a sign-in, an opened site and lost devices; one that fails stops nobody', async () => {
  const signedIn = vi.fn();
  const siteOpened = vi.fn();
  const devicesGone = vi.fn();
  registerMoments({
    siteOpened() {
      throw new Error('odd');
    },
  });
  // Registered after the one that throws, so its `siteOpened` is called only if that failure
  // doesn't end the round.
  registerMoments({ signedIn, siteOpened, devicesGone });

  await signInAs('owner', { sites: 1, devices: 5 });
  expect(signedIn).toHaveBeenCalledOnce();
  await store.dispatch(agentsThunks.loadParallel());
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  const [site, lifetime] = siteOpened.mock.lastCall ?? [];
  expect(site.id).toBe(SITE);
  expect(inject('deviceService').data.devices).toHaveLength(5);

  const [device] = inject('deviceService').data.devices;
  devicesRemoved([device?.id ?? 0]);
  // Moments are followed in a later microtask, so the call can't be expected straight after
  // `devicesRemoved`.
  await waitFor(() => expect(devicesGone).toHaveBeenCalledWith([device?.id]));

  await inject('userService').logout();
  // The site was never left by itself: signing out has to end its lifetime as well as that of the
  // session.
  expect([lifetime.aborted, signedIn.mock.lastCall?.[1].aborted]).toEqual([true, true]);
});

it('a site opens without what its screens can do without', async () => {
  const service = await signInAs('owner', { sites: 1, devices: 5 });
  await store.dispatch(agentsThunks.loadParallel());
  service.records.failures.push(
    { path: '/speed-test', status: 500 },
    { path: '/tag', status: 500 },
  );
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  expect(inject('deviceService').data.devices).toHaveLength(5);
  await inject('userService').logout();
});
