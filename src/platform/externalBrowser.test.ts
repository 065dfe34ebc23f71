/*
 * Checks where an address is opened: in a new window in browsers and the desktop shell, in a
 * Safari view or the in-app browser on phones, and nowhere if it is refused. Globals decide the
 * platform: onPhone sets a user agent and a bridge, and isTarvexElectron marks the shell. They are
 * taken away after each test, as the code under test reads them from the page.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { externalBrowser } from './externalBrowser';
import type { NativeBridge } from './nativeBridge';
import { openLinksOutside } from './openLinksOutside';

const PAGE = 'https://example.com/guide';
const openWindow = vi.fn();
const openInApp = vi.fn();

beforeEach(() => {
  vi.stubGlobal('open', openWindow);
});
afterEach(() => {
  vi.unstubAllGlobals();
  // Both window mocks are shared by the whole file; without this, their calls would add up and
  // break the exact counts.
  vi.clearAllMocks();
  delete window.tarvexNative;
  delete window.isTarvexElectron;
});

function onPhone(plugins: Partial<NativeBridge> = {}, userAgent = 'iPhone'): void {
  vi.stubGlobal('navigator', { userAgent });
  window.tarvexNative = {
    ready: Promise.resolve(),
    inAppBrowser: { open: openInApp },
    ...plugins,
  };
}

test.each([PAGE, 'http://10.0.0.1:8080/', 'mailto:help@example.com', 'tel:+39049'])(
  'a browser opens %s in a window that cannot reach back',
  (address) => {
    externalBrowser.openUrl(address);
    expect(openWindow).toHaveBeenCalledExactlyOnceWith(address, '_blank', 'noopener');
  },
);

test.each([
  'javascript:alert(1)',
  ' \u0001JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'file:///etc/passwd',
  'http://',
])('%j is refused, in browsers and on phones', async (address) => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  externalBrowser.openUrl(address);
  onPhone();
  externalBrowser.openUrl(address);
  // Opening on a phone may take asynchronous steps, so a turn of the event loop passes before the
  // absence of calls counts.
  await new Promise((resolve) => setTimeout(resolve));
  expect(openWindow).not.toHaveBeenCalled();
  expect(openInApp).not.toHaveBeenCalled();
  log.mockRestore();
});

test('the desktop shell gets a new window although native browsers are there', () => {
  onPhone();
  window.isTarvexElectron = true;
  externalBrowser.openUrl(PAGE);
  expect(openWindow).toHaveBeenCalledOnce();
  expect(openInApp).not.toHaveBeenCalled();
});

test('a Safari view that can be shown tells once that it was closed', async () => {
  const show = vi.fn<NonNullable<NativeBridge['safariView']>['show']>();
  const onClosed = vi.fn();
  onPhone({ safariView: { isAvailable: async () => true, show } });
  externalBrowser.openUrl(PAGE, true, {}, onClosed);
  await waitFor(() =>
    expect(show).toHaveBeenCalledWith({ url: PAGE, readerMode: true }, expect.any(Function)),
  );
  // Plays the view's events through the callback that show was given; of the three, only "closed"
  // may reach onClosed.
  for (const event of ['opened', 'loaded', 'closed'] as const) show.mock.calls[0]?.[1](event);
  expect(onClosed).toHaveBeenCalledOnce();
  expect(openInApp).not.toHaveBeenCalled();
});

const show = () => expect.unreachable();
// The toolbar options are expected only in the row whose Safari view says that it is not
// available; the others expect two arguments.
test.each<[string, Partial<NativeBridge>, agent: string, call: unknown[]]>([
  [
    'Android',
    { safariView: { isAvailable: async () => true, show } },
    'Android',
    [PAGE, '_system'],
  ],
  [
    'iOS whose Safari view is not available',
    { safariView: { isAvailable: async () => false, show } },
    'iPhone',
    [PAGE, '_system', { toolbar: 'yes' }],
  ],
  ['iOS without a Safari view', {}, 'iPhone', [PAGE, '_system']],
])('%s uses the system browser', async (_, plugins, agent, call) => {
  onPhone(plugins, agent);
  externalBrowser.openUrl(PAGE, false, { toolbar: 'yes' });
  await waitFor(() => expect(openInApp).toHaveBeenCalledExactlyOnceWith(...call));
  expect(openWindow).not.toHaveBeenCalled();
});

test('a link in a layer, which keeps its events to itself, leaves the application open', () => {
  openLinksOutside(document);
  const layer = document.body.appendChild(document.createElement('div'));
  // Stops the click on its way up, so a listener on the document sees it only in the capture
  // phase.
  layer.addEventListener('click', (event) => event.stopPropagation());
  const link = layer.appendChild(document.createElement('a'));
  link.href = PAGE;
  const press = new MouseEvent('click', { bubbles: true, cancelable: true });
  link.dispatchEvent(press);
  expect(openWindow).toHaveBeenCalledExactlyOnceWith(PAGE, '_blank', 'noopener');
  // Otherwise the browser would follow the link as well and leave the application.
  expect(press.defaultPrevented).toBe(true);
});
