/*
 * Sends `pageshow` and `online` events to the window and counts the reloads that follow. One
 * registration serves all the tests, and they steer it through the shared `globals` object and the
 * elements they put into the page.
 */
import type { UIRouter } from '@uirouter/core';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { removeInitialLoader } from './initialLoader';
import { startAgainOnReturn } from './startAgainOnReturn';

const globals = { params: {} };
const reload = vi.spyOn(location, 'reload').mockReturnValue();
/**
 * A plain `Event` has no `persisted`, so it is added by hand; true means that the page came back
 * from the browser's back/forward cache.
 */
const show = (persisted: boolean) =>
  dispatchEvent(Object.assign(new Event('pageshow'), { persisted }));

// Registered once, because the listeners are not taken off again: a second registration would
// double the reloads.
beforeAll(() => startAgainOnReturn({ globals } as UIRouter));
beforeEach(() => {
  reload.mockClear();
  globals.params = {};
});

it('a page that was left while it started loads anew when it comes back', () => {
  const loader = document.body.appendChild(document.createElement('div'));
  loader.id = 'initialLoader';
  show(false);
  expect(reload).not.toHaveBeenCalled();
  show(true);
  expect(reload).toHaveBeenCalledOnce();
  removeInitialLoader();
  show(true);
  expect(reload).toHaveBeenCalledOnce();
});

it('so does the sign-in after a start that did not reach the service, and no other', () => {
  show(true);
  expect(reload).not.toHaveBeenCalled();
  globals.params = { loginRetry: true };
  show(true);
  expect(reload).toHaveBeenCalledOnce();
});

it('so does that sign-in once the page can be had again, unless a password or a code is typed there', async () => {
  const comeBack = () => dispatchEvent(new Event('online'));
  const fetched = vi.fn(async () => new Response());
  vi.stubGlobal('fetch', fetched);
  globals.params = { loginRetry: true };
  // Three returns that must not even fetch: no password field, a field with text in it, and an
  // empty field without `loginRetry`.
  comeBack();
  const field = document.body.appendChild(document.createElement('input'));
  field.type = 'password';
  field.value = 'sam';
  comeBack();
  field.value = '';
  globals.params = {};
  comeBack();
  expect(fetched).not.toHaveBeenCalled();

  globals.params = { loginRetry: true };
  comeBack();
  // The page is still on its way.
  field.value = 's';
  // The field was empty at the first check and is filled before the fetch resolves, so the second
  // check has to stop the reload.
  await vi.waitFor(() => expect(fetched).toHaveResolved());
  expect(reload).not.toHaveBeenCalled();
  field.value = '';
  comeBack();
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
  field.remove();
});
