/*
 * Signs the sample owner in and watches what the store and the user service hold while the
 * presentation rules and the customisation are on their way. Both belong to the sign-in: it waits
 * for them, yet goes on without them when they fail or are given up. The later tests hold an
 * answer back to look into the time between being logged in and being complete.
 */
import { waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { selectCurrentUser } from '@/domain/people/userSelectors';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../sample-service/service';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { serveSample } from '../../tests/support/sampleSession';
import { loadPresentation } from './loadPresentation';

const users = inject('userService');
let service: SampleService;

beforeEach(async () => {
  // The user service outlives a single test, so a session left over from the one before must end
  // before a new sample service takes over.
  await users.logout();
  service = serveSample();
});

const signIn = () => users.login('owner@sample.test', 'sample');

it('tells the store who signed in with the switches and the looks of the account', async () => {
  const account = service.records.accounts.get(71_001);
  Object.assign(account ?? {}, {
    presentation_rules: { device_list: { can_merge_devices: false } },
    gui: { logo_url: 'https://cdn.test/logo' },
  });
  await signIn();

  const { current } = store.getState().user;
  expect(current).toMatchObject({
    presentation_rules: { device_list: { can_merge_devices: false }, has_software_agent: true },
    customizations: { gui: { logo_url: 'https://cdn.test/logo' } },
  });
  // The store keeps the record with its snake_case names; the selector hands out the same rules in
  // camelCase.
  expect(selectCurrentUser(store.getState())).toMatchObject({
    id: 71_001,
    type: 'PARTNER',
    cellUrl: inject('configService').getUrl(),
    presentationRules: { deviceList: { canMergeDevices: false } },
    features: { mergeDevices: true },
    shouldSeeInstallAgentModal: false,
  });
});

it('lets people in also when neither can be read', async () => {
  service.records.failures.push({ path: '/rules/presentation', status: 500 });
  service.records.failures.push({ path: '/customization/gui', status: 500 });
  await signIn();
  // With both answers failing, this rule can only come from the defaults the user starts with.
  expect(users.getUser().presentationRules.side_menu.can_see_manage).toBe(true);
});

it('keeps nobody waiting for an answer that never comes', async () => {
  await signIn();
  // This signal takes the place of the real time limit, so the test decides when patience ends and
  // needs no waiting.
  const patience = new AbortController();
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(patience.signal);
  vi.stubGlobal('fetch', async (_url: string, { signal }: { signal: AbortSignal }) => {
    // A listener added after the abort would never be called, so a request that starts late has to
    // fail here.
    signal.throwIfAborted();
    return new Promise((_resolve, reject) => signal.addEventListener('abort', reject));
  });
  const loaded = loadPresentation(users.getUser());
  patience.abort();
  await loaded;
  timeout.mockRestore();
});

it('lets who navigates meanwhile wait until the user is complete', async () => {
  const answer = holdAnswers('/rules/presentation');
  const entry = signIn();
  // From here on the user counts as logged in although the rules are still held back, which is
  // when the follower must wait.
  await waitFor(() => expect(users.getUser().isLogged()).toBe(true));
  const follower = users.loginWithStoredCredentials();
  answer();
  await follower;
  expect(selectCurrentUser(store.getState())).toMatchObject({ id: 71_001 });
  await entry;
});

it('admits nobody whose session ended meanwhile', async () => {
  const answer = holdAnswers('/rules/presentation');
  const entry = signIn();
  // The sign-in may reject before the expectation below listens to it; without this handler that
  // would be reported as an unhandled rejection.
  entry.catch(() => {});
  await waitFor(() => expect(users.getUser().isLogged()).toBe(true));
  await users.logout();
  answer();
  await expect(entry).rejects.toThrow();
  expect(store.getState().user.current).toBeNull();
});
