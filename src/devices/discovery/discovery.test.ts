/*
 * Works the discovery switch in the opened application: a stop that the service refuses, one that
 * succeeds, and a new start. The order matters, as each step begins with the state that the one
 * before has left.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const discovery = () => screen.findByRole<HTMLInputElement>('switch', { name: /new devices/ });

afterEach(() => inject('userService').logout());

it('stops finding devices only for who has agreed, and starts again at once', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 9 });
  // Reads the record of the service, so the test also proves what was stored, not just what the
  // switch shows.
  const finds = () => service.records.sites.get(SITE)?.settings.broadcast_discovery;
  await press('More actions');
  await press('Device discovery');

  await person.click(await discovery());
  await press('Stop finding them');
  await person.click(screen.getByRole('checkbox', { name: /I understand/ }));
  // Meant for one request: the first stop fails and the second gets through without anything to
  // reset.
  service.records.failures.push({ path: 'broadcast-discovery', status: 500, times: 1 });
  await press('Stop finding them');
  await screen.findByText('Ordered failure');
  // After the refusal the switch has to show on, as discovery was never stopped.
  expect((await discovery()).checked).toBe(true);

  await person.click(await discovery());
  // It has to be agreed to each time.
  await person.click(await screen.findByRole('checkbox', { name: /I understand/ }));
  await press('Stop finding them');
  await screen.findByText('New devices are not found: the search is off');
  expect(finds()).toBe(false);

  await person.click(await discovery());
  // No question is answered here: switching on needs no consent.
  await waitFor(async () => expect((await discovery()).checked).toBe(true));
  expect(finds()).toBe(true);
});
