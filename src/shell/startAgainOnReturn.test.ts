import type { UIRouter } from '@uirouter/core';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { removeInitialLoader } from './initialLoader';
import { startAgainOnReturn } from './startAgainOnReturn';

const globals = { params: {} };
const reload = vi.spyOn(location, 'reload').mockReturnValue();
const show = (persisted: boolean) =>
  dispatchEvent(Object.assign(new Event('pageshow'), { persisted }));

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

it('so does that sign-in once the network is back, unless a password or a code is typed there', async () => {
  const comeBack = () => dispatchEvent(new Event('online'));
  globals.params = { loginRetry: true };
  comeBack();
  const field = document.body.appendChild(document.createElement('input'));
  field.type = 'password';
  field.value = 'sam';
  comeBack();
  field.value = '';
  globals.params = {};
  comeBack();
  globals.params = { loginRetry: true };
  comeBack();
  await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
  field.remove();
});
