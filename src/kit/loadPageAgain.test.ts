import { expect, it, vi } from 'vitest';
import '../../tests/support/sampleSession';
import { areScriptsInReach, isPageReplaced, loadPageAgain } from './loadPageAgain';

it('keeps the page that is there until it can be loaded', async () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await loadPageAgain();
  expect(reload).not.toHaveBeenCalled();
  vi.stubGlobal('fetch', async () => new Response());
  await loadPageAgain();
  expect(reload).toHaveBeenCalledOnce();
});

it('asks anew for what the browser keeps as missing, and for nothing else', async () => {
  document.head.innerHTML = `
    <link rel="modulepreload" href="https://app.test/good.js">
    <link rel="modulepreload" href="https://app.test/gone.js">
    <link rel="stylesheet" crossorigin href="https://app.test/page.css">
    <link rel="stylesheet" href="https://widget.test/unreadable.css">`;
  const kept: Record<string, () => Response> = {
    'https://app.test/good.js': () => new Response('export {}'),
    'https://app.test/gone.js': () => new Response('', { status: 404 }),
    'https://app.test/page.css': () =>
      new Response('<html>', { headers: { 'Content-Type': 'text/html; charset=utf-8' } }),
  };
  const askedAnew: string[] = [];
  vi.stubGlobal('fetch', async (address: string, { cache }: RequestInit) => {
    if (cache === 'reload') askedAnew.push(address);
    const answer = kept[address];
    if (!answer) throw new TypeError('Failed to fetch');
    return answer();
  });
  expect(await areScriptsInReach()).toBe(true);
  expect(askedAnew.sort()).toEqual(['https://app.test/gone.js', 'https://app.test/page.css']);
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
