import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { User } from '@/domain/people/User';
import { inject, registerServices } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import { settings } from '@/platform/settings';
import type { UserRecord } from '@/requests/account/userRecord';
import { signInAs } from '../../tests/support/sampleSession';
import { createMixpanelService } from './analytics/mixpanelService';
import { addSupportChatWidget } from './supportChatWidget';

const screen = { name: '' };
registerServices({
  mixpanelService: createMixpanelService,
  router: () => ({ globals: { current: screen } }) as never,
});
const track = vi.spyOn(inject('mixpanelService'), 'track');
const partner = (name: string, more: Partial<UserRecord> = {}) =>
  new User({ id: 7, type: 'PARTNER', name, ...more });
const widgets = () => document.querySelectorAll('#ze-snippet');

beforeEach(() => {
  vi.useFakeTimers();
  settings.SUPPORT_CHAT_URL = 'https://chat.test/widget.js';
});
afterEach(() => {
  sessionLifetime.end();
  vi.useRealTimers();
  document.body.replaceChildren();
});

it('introduces whoever is signed in once the widget is there, and nobody who has left', () => {
  const identify = vi.fn();
  const onChatStart = vi.fn();
  addSupportChatWidget(partner('first@sample.test'));
  sessionLifetime.end();
  addSupportChatWidget(partner('second@sample.test'));
  expect(widgets()).toHaveLength(1);

  vi.advanceTimersByTime(5000);
  window.supportChat = { identify, onChatStart };
  vi.advanceTimersByTime(5000);
  expect(identify.mock.calls).toEqual([[{ name: 'second', email: 'second@sample.test' }]]);
  onChatStart.mock.calls[0]?.[0]();
  expect(track).toHaveBeenCalledWith('ZENDESK_CONTACT_SUPPORT', undefined);
});

it('is for new partners only, and for none of another edition', () => {
  addSupportChatWidget(partner('minion@sample.test', { type: 'MINION' }));
  vi.spyOn(inject('aclService'), 'canAccess').mockReturnValueOnce(false);
  addSupportChatWidget(partner('customer@sample.test'));
  settings.SUPPORT_CHAT_URL = '';
  addSupportChatWidget(partner('owner@sample.test'));
  expect(widgets()).toHaveLength(0);
});

it('comes with the sign-in of a new partner', async () => {
  vi.useRealTimers();
  await signInAs('newcomer');
  await waitFor(() => expect(widgets()).toHaveLength(1));
});

it.each([
  ['goes with the page at a sign-out', 'welcome', 200, undefined, true],
  ['stays without a network', 'welcome', 503, undefined, false],
  ['stays where the sign-in tells why the session has ended', 'welcome', 200, 'refused', false],
  ['stays where a new account is being set up', 'marketplace', 200, undefined, false],
])('%s', async (_, name, status, refusal, isLoaded) => {
  vi.useRealTimers();
  localStorage.clear();
  screen.name = name;
  vi.stubGlobal('fetch', async () => new Response('<html>', { status }));
  const reload = vi.spyOn(location, 'reload').mockReturnValue();
  addSupportChatWidget(partner('first@sample.test'));
  rootScope.$broadcast('UserLoggedOutEvent', refusal);
  // The answer and what follows it.
  await new Promise((resolve) => setTimeout(resolve));
  await vi.waitFor(() => expect(reload.mock.calls.length > 0).toBe(isLoaded));
  expect(inject('globalLoaderService').loader.display).toBe(isLoaded);
  inject('globalLoaderService').hideLoader();
  reload.mockRestore();
});
