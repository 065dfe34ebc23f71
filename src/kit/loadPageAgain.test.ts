import { expect, it, vi } from 'vitest';
import '../../tests/support/sampleSession';
import { loadPageAgain } from './loadPageAgain';

it('keeps the page that is there until it can be loaded', async () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await loadPageAgain();
  expect(reload).not.toHaveBeenCalled();
  vi.stubGlobal('fetch', async () => new Response());
  await loadPageAgain();
  expect(reload).toHaveBeenCalledOnce();
});
