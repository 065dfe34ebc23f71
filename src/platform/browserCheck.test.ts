/*
 * Runs the plain script public/browser-check.js as a page would and checks what it does: docReady
 * queues callbacks, a module script that fails to load brings up an alert with a button to load
 * again, and outdated browsers get a notice. The script is read once as text and evaluated anew by
 * loadPage, so the ready state and the user agent have to be set up before that call. Timers are
 * faked for each test, and the body is emptied after it.
 */
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';

type DocReady = <Context>(callback: (context: Context) => void, context?: Context) => void;
type Page = Window & { docReady: DocReady; BROWSER_DOWNLOAD_URL?: string };

const page = window as unknown as Page;
const script = readFileSync('public/browser-check.js', 'utf8');
/**
 * The getter mocked below reads this at each access, so a test sets it before loadPage to choose
 * how far the document has come.
 */
let readyState: DocumentReadyState;

beforeEach(() => {
  vi.useFakeTimers();
  readyState = 'loading';
  vi.spyOn(document, 'readyState', 'get').mockImplementation(() => readyState);
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  document.body.replaceChildren();
});

function loadPage(userAgent = navigator.userAgent): void {
  vi.stubGlobal('navigator', { userAgent });
  // The text becomes the body of a new function, so the variables it declares start afresh at each
  // call.
  new Function(script)();
}

function takePopoversAway(): void {
  const owner = HTMLElement.prototype;
  const popover = Object.getOwnPropertyDescriptor(owner, 'popover');
  // The prototype is shared by the tests that follow, so the descriptor is saved first and put
  // back when this test finishes.
  Reflect.deleteProperty(owner, 'popover');
  onTestFinished(() => void Object.defineProperty(owner, 'popover', popover ?? {}));
}

test('callbacks wait for the document, run once in order, and later ones never at once', () => {
  const calls: string[] = [];
  const note = (name: string) => void calls.push(name);
  loadPage();
  page.docReady(note, 'first');
  page.docReady(note, 'second');
  expect(calls).toEqual([]);
  document.dispatchEvent(new Event('DOMContentLoaded'));
  // The second event must not run the queue again: each callback is still expected once.
  window.dispatchEvent(new Event('load'));
  expect(calls).toEqual(['first', 'second']);
  page.docReady(note, 'late');
  expect(calls).toHaveLength(2);
  vi.advanceTimersByTime(1);
  expect(calls).toEqual(['first', 'second', 'late']);
});

test('a script that comes after everything else is called too', () => {
  readyState = 'complete';
  loadPage();
  const callback = vi.fn();
  page.docReady(callback);
  expect(callback).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(callback).toHaveBeenCalledOnce();
  expect(() => page.docReady(undefined as never)).toThrow(
    new TypeError('callback for docReady(fn) must be a function'),
  );
});

test('a page whose first script did not come says so, and can be loaded again', async () => {
  const reload = vi.spyOn(location, 'reload').mockReturnValue();
  const script = document.body.appendChild(document.createElement('script'));
  script.type = 'module';
  // Given for real, it would be fetched.
  vi.spyOn(script, 'src', 'get').mockReturnValue('https://app.test/assets/index.js');
  // The browser keeps that it was missing.
  const fetch = vi.fn(async (_address: string, options?: RequestInit) =>
    options?.cache === 'reload' ? new Response('') : new Response('', { status: 404 }),
  );
  vi.stubGlobal('fetch', fetch);
  loadPage();
  // An image raises the same kind of event, but must not bring up the alert.
  document.body.appendChild(document.createElement('img')).dispatchEvent(new Event('error'));
  expect(document.querySelector('[role="alert"]')).toBeNull();
  script.dispatchEvent(new Event('error'));
  expect(document.querySelector('[role="alert"]')?.textContent).toContain('could not be loaded');
  document.querySelector('button')?.click();
  // The reload follows an asynchronous fetch, so this polls; vi.waitFor also moves the fake timers
  // on between its checks.
  await vi.waitFor(() => expect(reload).toHaveBeenCalled());
  expect(fetch).toHaveBeenLastCalledWith(script.src, { cache: 'reload' });
});

// In the first two rows popovers stay, so the user agent alone must bring up the notice.
test.each([
  ['Mozilla/5.0 (Windows NT 10.0; Trident/7.0; rv:11.0) like Gecko', true, true],
  ['Mozilla/4.0 (compatible; MSIE 8.0; Windows NT 6.1)', true, true],
  ['Mozilla/5.0 (X11; Linux x86_64; rv:115.0) Gecko/20100101', false, true],
  ['Mozilla/5.0 (X11; Linux x86_64; rv:140.0) Gecko/20100101', true, false],
])('%s with popovers: %s, is told that it is out of date: %s', (userAgent, hasPopovers, isTold) => {
  if (!hasPopovers) takePopoversAway();
  vi.stubGlobal('BROWSER_DOWNLOAD_URL', 'https://browsers.example.com/');
  loadPage(userAgent);
  document.dispatchEvent(new Event('DOMContentLoaded'));
  const notice = document.getElementById('unsupported-browser');
  expect(Boolean(notice)).toBe(isTold);
  if (!notice) return;
  expect(notice.textContent).toBe(
    'Your browser is out-of-date!Please use a different browser to continue using Tarvex.',
  );
  expect(notice.querySelector('a')?.href).toBe('https://browsers.example.com/');
});
