/*
 * Follows the list of connected services through loading, failure, deletion and disconnecting. The
 * first two tests sign in and load D-Tools, documentation systems and channels through the sample
 * service; the last calls the reducer directly. Two distinctions matter throughout: systems and
 * channels are numbered apart, and a list that merely has something in it is not yet a complete
 * one.
 */
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { signInAs } from '../../../tests/support/sampleSession';
import { store } from '../core/store';
import {
  ExternalIntegrationsDisconnectByName,
  ID_DTOOLS,
  selectIsServiceConnected,
} from './externalIntegrations';
import { connectedServices, ExternalIntegrationsInit } from './externalIntegrationsInit';
import { externalIntegrationsReducer } from './externalIntegrationsReducer';

const connected = () => store.getState().external_integrations;

// Signing out empties the store, so connections of one test do not count in the next.
afterEach(() => inject('userService').logout());

it('gathers what the user has connected, and keeps it when a later load fails', async () => {
  const service = await signInAs('owner');
  // D-Tools comes from the settings and not from the list of systems, so it has to be switched on
  // there.
  await inject('settingsService').saveDToolsSettings('ENABLED');
  const keys = { url: 'https://a.test', public_key: 'k', company_id: 'c' };
  // With status 200 this entry does not fail the request but supplies its answer, once. It mixes
  // sound records with one whose name is null and one whose name is a number.
  service.records.failures.push({
    path: '/documentation-system',
    status: 200,
    body: [
      { id: 301, name: 'itglue', ...keys },
      { id: 2, name: 'syncromsp-doc', ...keys },
      { id: 3, name: 'CONNECTWISE-DOC', ...keys },
      { id: 4, name: null },
      { id: 5, name: 42 },
    ],
    times: 1,
  });
  const channels = service.records.channels.get(OWNER_ID);
  // A ticketing system with a number as its endpoint: it must become the text '43' and not break
  // the loading.
  channels.set(308, { id: 308, type: 'TICKETING_SYSTEM', endpoint: 43 } as never);
  await store.dispatch(ExternalIntegrationsInit());

  const named = () =>
    Object.values(connected().items).map(({ kind, id, serviceName }) => [kind, id, serviceName]);
  // A documentation system may have the number of a channel.
  const all = [
    ['system', ID_DTOOLS, 'DTOOLS'],
    ['system', 301, 'ITGLUE'],
    ['system', 2, 'SYNCROMSP-DOC'],
    ['system', 3, 'CONNECTWISE-DOC'],
    // Odd ones take nobody else along.
    ['system', 5, '42'],
    ['channel', 301, 'EMAIL'],
    ['channel', 302, 'SLACK'],
    ['channel', 303, 'MICROSOFT_TEAMS'],
    ['channel', 304, 'EMAIL'],
    ['channel', 305, 'TELEGRAM'],
    ['channel', 306, 'WEBHOOK'],
    ['channel', 307, 'CONNECTWISE'],
    ['channel', 308, '43'],
  ];
  // The order is D-Tools, systems, channels. System 4 is missing because its name is null.
  expect(named()).toEqual(all);
  // The name is given in lower case and still found, as the selector turns it to upper case.
  expect(selectIsServiceConnected(store.getState(), 'syncromsp-doc')?.url).toBe(keys.url);
  expect(selectIsServiceConnected(store.getState(), 'CONNECTWISE-DOC')).toMatchObject(keys);

  service.records.failures.push({ path: '/documentation-system', status: 500 });
  await expect(store.dispatch(ExternalIntegrationsInit())).rejects.toMatchObject({ status: 500 });
  // An earlier loading was complete, so after the failure the old list is shown again and nothing
  // counts as loading.
  expect(connected().isLoading).toBe(false);
  expect(named()).toEqual(all);

  // Both a system and a channel have the number 301; only the channel may go and ITGLUE must stay.
  await inject('userService').getUser().deleteCommunicationChannel(301);
  // Turning a row into text joins it with commas, which allows comparing it as a whole.
  expect(named()).toEqual(all.filter((one) => String(one) !== 'channel,301,EMAIL'));
});

it('a new channel alone does not tell that nothing else is connected', async () => {
  const service = await signInAs('owner');
  const channel = { type: 'EMAIL', description: 'Ann', endpoint: 'ann@b.test' } as const;
  await inject('userService').getUser().addCommunicationChannel(channel);
  // The new channel is in the store, but the list was never read in full, so there is no kept
  // answer.
  expect(connectedServices().kept?.()).toBeUndefined();
  service.records.failures.push({ path: '/documentation-system', status: 500, times: 1 });
  await expect(store.dispatch(ExternalIntegrationsInit())).rejects.toMatchObject({ status: 500 });
  // A failed first loading does not make the list complete either.
  expect(connectedServices().kept?.()).toBeUndefined();
  await store.dispatch(ExternalIntegrationsInit());
  expect(connectedServices().kept?.()?.length).toBeGreaterThan(1);
});

it('disconnects by the name in upper case', () => {
  const dtools = { id: ID_DTOOLS, kind: 'system', serviceName: 'DTOOLS' } as const;
  // The key is the kind and the id with a space between, as integrationKey writes it for the id
  // -1.
  const state = { isLoading: false, isComplete: true, items: { 'system -1': dtools } };
  const disconnect = (name: string) =>
    externalIntegrationsReducer(state, ExternalIntegrationsDisconnectByName(name));
  // The reducer compares names exactly, so callers must pass them in upper case.
  expect(disconnect('dtools').items).toEqual(state.items);
  expect(disconnect('DTOOLS').items).toEqual({});
});
