import { expect, it, vi } from 'vitest';
import '../../tests/support/sampleSession';
import { isPageReplaced, loadPageAgain } from './loadPageAgain';

it('keeps the page that is there until it can be loaded', async () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await loadPageAgain();
  expect(reload).not.toHaveBeenCalled();
  vi.stubGlobal('fetch', async () => new Response());
  await loadPageAgain();
  expect(reload).toHaveBeenCalledOnce();
});

it.each([
  ['an update has replaced', '<div id="main-app"></div><script src="newer.js"></script>', true],
  ['is the same', '<div id="main-app"></div><script src="main.js"></script>', false],
  ["a hotel's page stands in the place of", '<body>Welcome to our hotel</body>', false],
])('knows a page that %s', async (_what, page, isReplaced) => {
  const script = Object.assign(document.createElement('script'), { type: 'module' });
  script.setAttribute('src', 'main.js');
  vi.spyOn(document, 'querySelector').mockReturnValue(script);
  vi.stubGlobal('fetch', async () => new Response(page));
  expect(await isPageReplaced()).toBe(isReplaced);
});
