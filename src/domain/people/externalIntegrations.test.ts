import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { store } from '../core/store';
import { ExternalIntegrationsDisconnectByName, ID_DTOOLS } from './externalIntegrations';
import { ExternalIntegrationsInit } from './externalIntegrationsInit';
import { externalIntegrationsReducer } from './externalIntegrationsReducer';

const connected = () => store.getState().external_integrations;

it('gathers what the user has connected, and keeps it when a later load fails', async () => {
  const service = await signInAs('owner');
  await inject('settingsService').saveDToolsSettings('ENABLED');
  const keys = { url: 'https://a.test', public_key: 'k', company_id: 'c' };
  service.records.failures.push({
    path: '/documentation-system',
    status: 200,
    body: [
      { id: 1, name: 'itglue', ...keys },
      { id: 2, name: 'SYNCROMSP-DOC', ...keys },
      { id: 3, name: 'CONNECTWISE-DOC', ...keys },
    ],
    times: 1,
  });
  await store.dispatch(ExternalIntegrationsInit());

  const items = {
    [ID_DTOOLS]: { id: ID_DTOOLS, serviceName: 'DTOOLS' },
    1: { id: 1, serviceName: 'ITGLUE' },
    2: { id: 2, serviceName: 'SYNCROMSP-DOC', url: keys.url },
    3: { id: 3, serviceName: 'CONNECTWISE-DOC', ...keys },
    301: { id: 301, serviceName: 'EMAIL' },
    302: { id: 302, serviceName: 'SLACK' },
    303: { id: 303, serviceName: 'MICROSOFT_TEAMS' },
    304: { id: 304, serviceName: 'EMAIL' },
    305: { id: 305, serviceName: 'TELEGRAM' },
    306: { id: 306, serviceName: 'WEBHOOK' },
    307: { id: 307, serviceName: 'CONNECTWISE' },
  };
  expect(connected()).toEqual({ isLoading: false, items });

  service.records.failures.push({ path: '/documentation-system', status: 500 });
  await store.dispatch(ExternalIntegrationsInit());
  expect(connected()).toEqual({ isLoading: false, items });
});

it('disconnects by the name in upper case', () => {
  const state = { isLoading: false, items: { [-1]: { id: -1, serviceName: 'DTOOLS' } } };
  const disconnect = (name: string) =>
    externalIntegrationsReducer(state, ExternalIntegrationsDisconnectByName(name));
  expect(disconnect('dtools').items).toEqual(state.items);
  expect(disconnect('DTOOLS').items).toEqual({});
});
