/*
 * Starts error reporting with a replaced fetch and reads the events back out of the request
 * bodies. Math.random is fixed to decide whether a page load is sampled, and the environment
 * decides whether errors are sent. Listeners stay on the window from one test to the next, so
 * events are told apart by environment.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { settings } from '@/platform/settings';
import '../../tests/support/sampleSession';
import { startErrorReporting } from './errorReporting';

const fetch = vi.fn(async (_url: string, _request: RequestInit) => new Response());
/** What was started for one environment goes on reporting while the next is tried. */
const sentFrom = (environment: string) =>
  fetch.mock.calls
    .map(([, { body }]) => JSON.parse(String(body)))
    .filter((event) => event.environment === environment);

beforeEach(() => {
  fetch.mockClear();
  vi.stubGlobal('fetch', fetch);
  settings.ERROR_REPORTING_ENDPOINT = 'https://reports.test/project';
  settings.WEB_PORTAL_URL = 'https://portal.test';
});

it('tells of page loads without their address, which may hold a key', () => {
  const name = 'https://portal.test/?email=owner#/sso?k=secret&a=secret';
  // 0 lies below the sample rate of 0.01, so this page load is reported.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  vi.stubGlobal(
    'PerformanceObserver',
    class {
      constructor(private readonly tell: (list: object, observer: object) => void) {}
      /**
       * The entry is delivered at once, so the event is sent before startErrorReporting returns.
       */
      observe = () =>
        this.tell({ getEntries: () => [{ toJSON: () => ({ name, duration: 180 }) }] }, this);
      disconnect() {}
    },
  );
  settings.ERROR_REPORTING_ENV = 'staging';
  startErrorReporting();
  dispatchEvent(new ErrorEvent('error', { message: 'Script error.' }));
  // Exactly one event may be there: the error dispatched above is not sent from 'staging', and the
  // page load bears the bare path instead of its full address.
  expect(sentFrom('staging')).toEqual([
    expect.objectContaining({ trace: { name: location.pathname, duration: 180 } }),
  ]);
});

it.each([
  ['at open (capacitor://localhost/assets/sites-1f.js:1:20)', 'at open (', ')'],
  ['open@file:///C:/Program%20Files/app/sites-1f.js:1:20', 'open@', ''],
])('names the scripts of the portal, wherever they were loaded from: %s', (line, before, after) => {
  settings.ERROR_REPORTING_ENV = 'testing';
  // 1 is not below the sample rate, so no page load mixes with the errors.
  vi.spyOn(Math, 'random').mockReturnValue(1);
  startErrorReporting();
  const reason = Object.assign(new Error('no port'), { stack: `Error: no port\n${line}` });
  dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason }));
  expect(sentFrom('testing')[0]).toMatchObject({
    message: 'Error: no port',
    stack: `Error: no port\n${before}https://portal.test/webapp/js/sites-1f.js:1:20${after}`,
  });
});
