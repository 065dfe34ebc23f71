/*
 * Checks how the address of a separately deployed module is chosen, then opens its page in the
 * whole application, first with a failing script and then with a working one. The address tests
 * share global settings and overrides, which are reset after each test.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { settings } from '@/platform/settings';
import { openApplication } from '../../tests/support/openApplication';
import { moduleAddress } from './moduleAddress';

const OWN = location.origin;
/**
 * Cuts off the page's own origin, so the table can list bare paths; foreign addresses stay whole.
 */
const addressWith = (query: string) =>
  moduleAddress('endpoint', new URLSearchParams(query)).address.replace(OWN, '');

afterEach(() => {
  delete window.microfrontendOverrides;
  settings.DEVELOPMENT_PORTAL_URL = '';
});

// "../v4" starts with a dot, fails the version pattern and falls back to v3. "next.test.evil.test"
// merely begins like the listed host, and whole origins are compared.
it.each([
  ['', '/module/endpoint/v3/moduleEntry.js'],
  ['endpointVersion=v4', '/module/endpoint/v4/moduleEntry.js'],
  ['endpointVersion=../v4', '/module/endpoint/v3/moduleEntry.js'],
  [`endpointRemoteSrc=${OWN}/next`, '/next/moduleEntry.js'],
  ['endpointRemoteSrc=https://next.test/a', 'https://next.test/a/moduleEntry.js'],
  ['endpointRemoteSrc=https://next.test.evil.test', '/module/endpoint/v3/moduleEntry.js'],
  ['endpointRemoteSrc=https://elsewhere.test', '/module/endpoint/v3/moduleEntry.js'],
  ['endpointRemoteSrc=javascript:alert(1)//', '/module/endpoint/v3/moduleEntry.js'],
])('with "%s" loads %s', (query, address) => {
  settings.MODULE_HOSTS = ['https://next.test'];
  expect(addressWith(query)).toBe(address);
});

it('follows the deployment, and on a machine of its own the development portal', () => {
  settings.DEVELOPMENT_PORTAL_URL = 'https://portal.test/webapp/';
  expect(addressWith('')).toBe('https://portal.test/module/endpoint/v3/moduleEntry.js');
  // Only `remoteUrl` is overridden; `remoteName` still comes from the built-in entry.
  window.microfrontendOverrides = { endpoint: { remoteUrl: 'https://modules.test/endpoint' } };
  expect(moduleAddress('endpoint')).toEqual({
    remoteName: 'Endpoint',
    address: 'https://modules.test/endpoint/moduleEntry.js',
  });
  expect(() => moduleAddress('unknown')).toThrow('unknown');
});

it('opens the page that is deployed apart, also when it could not be had at first', async () => {
  const person = userEvent.setup();
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  let isThere = false;
  // Stands in for the browser's script loading: the text is fetched from the simulated service and
  // run before `load` is fired.
  vi.spyOn(document.head, 'append').mockImplementation(async (added) => {
    const script = added as HTMLScriptElement;
    // `service` is assigned only after the application has opened, so it must not be touched while
    // `isThere` is false.
    if (isThere) new Function(await (await service.fetch(new Request(script.src))).text())();
    script.dispatchEvent(new Event(isThere ? 'load' : 'error'));
  });
  const service = await openApplication('endpoints', '/endpoint');
  const again = await screen.findByRole('button', { name: 'Try again' });
  // The menu title comes from the same module, so its fallback label shows here.
  expect(screen.getByRole('link', { name: 'Brontel for Business' })).toBeTruthy();
  expect(log).toHaveBeenCalledWith('Error loading module:', expect.any(Error));

  isThere = true;
  await person.click(again);
  await person.click(await screen.findByRole('button', { name: 'Remove the threat' }));
  expect(screen.getAllByText('Protected')).toHaveLength(5);
});
