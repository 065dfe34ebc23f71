/*
 * Drives the mixpanel service with a fake library whose arrival each test controls. Calls that
 * reach the library collect in told, events for the tag manager in window.dataLayer, and the tests
 * compare the two. open creates the service and load lets the script arrive and the library report
 * that it is ready. Until then nothing may show up in told.
 */
import { waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { registerServices } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { AnalyticsLibrary } from './analyticsLibrary';
import { createMixpanelService } from './mixpanelService';

const isOnAgent = vi.fn(() => false);
registerServices({
  agentIFrameService: () => ({ isOnAgent }) as never,
  router: () => ({ globals: { current: { name: 'app.overview' } } }) as never,
});

/**
 * Counts up so that each test loads its library from an address of its own.
 */
let pages = 0;
let told: unknown[][];
let finishLoading: (() => void) | undefined;

/**
 * Has only some of the operations. A call to one that is absent, such as reset, throws a
 * TypeError, which the last test relies on.
 */
const library = {
  init: (_token, { loaded }) => {
    // Only keeps the callback, so that a test can make calls before the library reports that it is
    // ready.
    finishLoading = loaded;
  },
  track: (...event) => told.push(event),
  register: (properties) => told.push(['register', properties]),
  people: { set: (properties) => told.push(['people', properties]), set_once() {} },
} as Partial<AnalyticsLibrary> as AnalyticsLibrary;

/** Its script arrives when a test says so. */
function open() {
  // The service asks for its script while it is being created, before its first await, so the spy
  // can be taken away again straight after.
  const append = vi.spyOn(document.head, 'append').mockImplementation(() => {});
  const service = createMixpanelService();
  const script = append.mock.calls[0]?.[0] as HTMLScriptElement | undefined;
  append.mockRestore();
  return {
    service,
    async load() {
      window.mixpanel = library;
      script?.dispatchEvent(new Event('load'));
      // init is called some promise steps after the script's load event, as the service also waits
      // for its table of names.
      await waitFor(() => expect(finishLoading).toBeTruthy());
      finishLoading?.();
    },
  };
}

beforeEach(() => {
  told = [];
  finishLoading = undefined;
  delete window.dataLayer;
  delete window.mixpanel;
  settings.MIXPANEL_URL = `https://analytics.test/library.js?${++pages}`;
  settings.MIXPANEL_TOKEN = 'token';
  // SEARCH_FOCUS is in the service's own table too, and that one wins, so 'Never used' must not
  // turn up.
  settings.MIXPANEL = { LOGIN_LANDING: 'Login - Landing', SEARCH_FOCUS: 'Never used' };
});

it('keeps what happens before its library is there, and tells it in that order', async () => {
  const { service, load } = open();
  service.register({ utm_source: 'news' });
  service.track('LOGIN_LANDING');
  service.people().set({ plan: 'free' });
  expect(told).toEqual([]);
  await load();
  service.track('NOTIFICATION_PUSH_OPEN', { type: 'push' });
  const state = 'app.overview';
  expect(told).toEqual([
    ['register', { utm_source: 'news' }],
    ['WebApp - Login - Landing', { state }],
    ['people', { plan: 'free' }],
    ['WebApp - Notification - Push open', { state, type: 'push' }],
  ]);
  expect(window.dataLayer).toEqual([
    { event: 'WebApp - Login - Landing', state },
    { event: 'WebApp - Notification - Push open', state, type: 'push' },
  ]);
});

it.each([
  ['SEARCH_FOCUS', 'Focus on Search'],
  ['LOGIN_LANDING - again', 'Login - Landing - again'],
  ['LOGIN_LANDING - SEARCH_FOCUS', 'Login - Landing - Focus on Search'],
  ['SIDEMENU_NAVIGATION', 'SIDEMENU_NAVIGATION'],
  ['Dashboard - Remote access Click', 'Dashboard - Remote access Click'],
])('names the event %s', async (event, name) => {
  const { service, load } = open();
  await load();
  // Without the prefix the bare name is sent, and the caller's state replaces that of the route.
  service.track(event, { state: 'own' }, false);
  // Holds for one call only, which the next track uses up.
  isOnAgent.mockReturnValueOnce(true);
  service.track(event);
  expect(told.map(([event]) => event)).toEqual([name, `Agent - ${name}`]);
  expect(told[0]?.[1]).toEqual({ state: 'own' });
});

it('tells only the tag manager once it is disabled', async () => {
  const { service, load } = open();
  service.track('before');
  service.disable();
  await load();
  service.track('after');
  service.reset();
  // 'before' was queued while the service was still enabled, but the switch is looked at when the
  // queue runs, so it does not reach the library either.
  expect(told).toEqual([]);
  expect(window.dataLayer).toHaveLength(2);
});

it('goes on when the library fails', async () => {
  const { service, load } = open();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await load();
  // null stands for a call that threw; a disabled or absent library would give undefined.
  expect(service.reset()).toBeNull();
});
