/*
 * Takes the switch for the local web page through a cancelled question, a request that fails and
 * one that succeeds. The steps share one opened application and depend on their order: each starts
 * with the page still on.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('the local web page is switched once the person is sure and the service agrees', async () => {
  const service = await openApplication('owner', `/site/${SITE}/settings`, { sites: 1 });
  // Taken before the change, so the check near the end relies on the service altering this very
  // object instead of putting another in its place.
  const { settings } = service.records.sites.get(SITE) ?? {};
  const page = () => screen.findByRole<HTMLInputElement>('switch', { name: /port 3000/ });
  const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

  await person.click(await page());
  expect((await page()).checked).toBe(true);
  await press('Cancel');
  expect((await page()).checked).toBe(true);

  // With `times: 1` only the next request fails, which lets the last attempt succeed.
  service.records.failures.push({ path: 'http-local-interface', status: 500, times: 1 });
  await person.click(await page());
  await press('Turn off');
  await screen.findByText('Ordered failure');
  expect((await page()).checked).toBe(true);

  await person.click(await page());
  await press('Turn off');
  await waitFor(() => expect(settings).toMatchObject({ http_local_interface: false }));
  await waitFor(async () => expect((await page()).checked).toBe(false));
});
