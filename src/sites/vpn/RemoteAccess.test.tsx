/*
 * Runs the whole application and uses the remote access page of a site as a person would. The
 * tests check the screen as well as the records of the service behind it, and one of them plants a
 * failure there. They share one simulated person, and each opens the application anew.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();

// Runs after failed tests too, so that neither a spy nor the signed-in user is carried into the
// next one.
afterEach(async () => {
  vi.restoreAllMocks();
  await inject('userService').logout();
});

it('saves the profile of a tunnel as it came, and closes it only without a client on it', async () => {
  const service = await openApplication('owner', `/site/${SITE}/vpn`, { sites: 1, devices: 20 });
  const answers: Promise<ArrayBuffer>[] = [];
  // Taken before the stub is set, which would otherwise call itself without end.
  const ask = globalThis.fetch;
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    const answer = await ask(url, init);
    if (init?.method === 'POST' && String(url).endsWith('/vpn')) {
      // A body can be read only once: the copy is for the test, the original for the application.
      answers.push(answer.clone().arrayBuffer());
    }
    return answer;
  });
  const saved: Blob[] = [];
  // Catches the file at the point where it gets an address, so that its bytes can be compared.
  vi.spyOn(URL, 'createObjectURL').mockImplementation((file) => {
    saved.push(file as Blob);
    return 'blob:profile';
  });
  // A function, because the records change during the test and have to be looked up each time.
  const tunnels = () => service.records.tunnels.get(`71001 ${SITE}`);

  await person.click(await screen.findByRole('button', { name: 'Open a VPN' }));
  await person.click(await screen.findByLabelText('Only the network of the site'));
  await person.click(screen.getByRole('button', { name: 'Open it' }));
  await person.click(await screen.findByRole('button', { name: 'OK, got it' }));
  // Matching against an array of one also requires that there is exactly one tunnel.
  expect(tunnels()).toMatchObject([{ details: { routing_policy: 'local' } }]);
  const [file] = saved;
  expect(file?.type).toBe('application/octet-stream');
  const bytes = new Uint8Array((await file?.arrayBuffer()) ?? []);
  // The byte 0xff never occurs in UTF-8. A profile that was decoded as text and encoded again
  // would end differently, so this proves that the sample can reveal such a change.
  expect(bytes.at(-1)).toBe(0xff);
  expect(bytes).toEqual(new Uint8Array((await answers[0]) ?? []));

  await person.click(await screen.findByRole('button', { name: 'Close the VPN' }));
  const popup = within(await screen.findByRole('dialog'));
  await person.click(popup.getByRole('button', { name: 'Close it' }));
  // The first click must only bring up the demand; the tunnel stays until the box is ticked.
  await popup.findByText('Disconnect your VPN client first');
  expect(tunnels()).toHaveLength(1);
  await person.click(popup.getByLabelText('I have disconnected my VPN client'));
  await person.click(popup.getByRole('button', { name: 'Close it' }));
  await waitFor(() => expect(tunnels()).toHaveLength(0));
  await screen.findByRole('button', { name: 'Open a VPN' });
});

it('asks again for the latest connections that could not be read', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const service = await openApplication('owner', `/site/${SITE}`, { sites: 1, devices: 20 });
  // Planted after the application has opened and before the address changes, so that it meets the
  // page's own question.
  service.records.failures.push({ path: '/agent/*/c2e', method: 'GET', status: 500 });
  location.hash = `#/site/${SITE}/vpn`;
  await screen.findByText('The latest connections could not be read.');
  // A failed read must not pass for an empty list.
  expect(screen.queryByText(/^Nobody has connected/)).toBeNull();
  service.records.failures.length = 0;
  await person.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findAllByText('Web Portal');
  expect(screen.queryByText('The latest connections could not be read.')).toBeNull();
});

it('tells at once of a connection that was opened here', async () => {
  await openApplication('owner', `/site/${SITE}/vpn`, { sites: 1, devices: 20 });
  const log = within(await screen.findByTestId('logs-container'));
  // Counted before the click, since the log may already have entries. If no button is found,
  // nothing is clicked and the wait below fails.
  const entries = (await log.findAllByRole('listitem')).length;
  const [connect] = await screen.findAllByRole('button', { name: /^Connect/ });
  if (connect) await person.click(connect);
  await waitFor(() => expect(log.getAllByRole('listitem').length).toBe(entries + 1));
});

it('leads to a merged device before its interfaces were read', async () => {
  await openApplication('owner', `/site/${SITE}`, { sites: 1, devices: 140 });
  const relay = { schema: 'https', port: 443, authentication: 'RSA' } as const;
  // Opened through the handler, so that the connection exists before the page is first shown.
  await deviceC2eHandler.openC2eConnection(SITE, 20_123, relay);
  // Keeps a real window from opening; only the call matters here.
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  location.hash = `#/site/${SITE}/vpn`;
  const server = within(await screen.findByRole('region', { name: 'Dual Homed Server' }));
  await person.click(server.getByRole('button', { name: /^Connect/ }));
  await waitFor(() => expect(open).toHaveBeenCalled());
});
