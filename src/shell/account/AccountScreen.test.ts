/*
 * Plays through the account screen in an application that openApplication opens at an address as a
 * named sample user, so that rows, dialogs and services work together. Failures are set up by
 * pushing entries to the service's records, and a test goes on to another screen by writing to the
 * location hash. Results are read from the page, and addresses for the browser from a spy.
 */
import { screen, waitFor, within } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication, waitForScripts } from '../../../tests/support/openApplication';

const person = userEvent.setup({ delay: null });
const popup = (name: string) => screen.findByRole('dialog', { name });

it('leads to the portal and to other users, and says what keeps an account from being deleted', async () => {
  await openApplication('owner', '/account');
  // The spy returns at once, so a press opens no browser; its last call then holds the address
  // asked for.
  const openUrl = vi.spyOn(inject('externalBrowser'), 'openUrl').mockReturnValue();
  await person.click(await screen.findByRole('button', { name: 'Open: Team' }));
  // The pattern ends in a dollar sign, so the state of the page has to be the last thing in the
  // address.
  expect(openUrl.mock.lastCall?.[0]).toMatch(/&state=portal.team$/);

  await person.click(await screen.findByRole('button', { name: 'Choose' }));
  const users = within(await popup('Act as another user'));
  await person.click(users.getByRole('button', { name: 'WebApp: minion@sample.test' }));
  expect(openUrl.mock.lastCall?.[0]).toMatch(/#\/sso\?a=.*&iid=71003/);
  await person.click(users.getByText('Close', { selector: 'span' }));

  await person.click(await screen.findByTestId('DeleteAccountButton'));
  await popup('There are still sites');
  await person.click(screen.getByText('OK'));
  await inject('userService').logout();
});

it('asks nobody to remove the sites of their company', async () => {
  await openApplication('director', '/account');
  const button = await screen.findByTestId('DeleteAccountButton');
  // Owned sites of a corporate user still block the deletion, but the hint about removing them is
  // left out; the press then tells of the company.
  expect(button.closest('li')?.textContent).not.toContain('Remove');
  await person.click(button);
  await popup('This account belongs to your company');
  await person.click(screen.getByText('OK'));
  await inject('userService').logout();
});

it('keeps the way to other users when nobody can tell who they are', async () => {
  const service = await openApplication('owner', '/sites');
  // The entry names no number of times, so the list is emptied by hand at the end.
  service.records.failures.push({ path: '/alias', status: 500 });
  location.hash = '/account';
  const row = (await screen.findByText('Act as another user')).closest('li');
  expect(row?.textContent).toContain('The users could not be loaded');
  expect(row?.querySelector('button')?.getAttribute('aria-disabled')).toBe('true');
  service.records.failures.length = 0;
  await inject('userService').logout();
});

it('asks for the deletion of an account, and tells of it from then on', async () => {
  const service = await openApplication('newcomer', '/account');
  // Fails once, so the first round is refused and the second gets through.
  service.records.failures.push({ path: '/deletion-request', status: 500, times: 1 });
  const ask = async () => {
    const button = await screen.findByTestId('DeleteAccountButton');
    // While a request runs it takes no press.
    await waitFor(() => expect(button.getAttribute('aria-busy')).toBeNull());
    await person.click(button);
    await person.click(await screen.findByText('Yes, delete it'));
  };
  await ask();
  await screen.findByText("The account can't be deleted now");
  // The refused request threw before the user's record was changed, so no notice may stand.
  expect(screen.queryByText(/going to be deleted/)).toBeNull();

  // What is read after the request does not decide whether it succeeded.
  service.records.failures.push({ path: '/user/71005', method: 'GET', status: 500, times: 1 });
  // The failed reading is only logged, so the dialog of success still has to come.
  await ask();
  await popup('Your request is on its way');
  expect(screen.queryByText("The account can't be deleted now")).toBeNull();
  // Without a place on a screen it would stand below the window.
  for (const [address, role, name] of [
    ['/account', 'heading', 'Account'],
    ['/monitoring', 'navigation', 'Dashboards'],
    ['/add-site', 'heading', 'Add a site'],
  ] as const) {
    // Changing the hash keeps the signed-in user, whose request has to show on the next screen
    // too.
    location.hash = address;
    await waitForScripts(() => {
      expect(screen.getByRole(role, { name })).toBeTruthy();
      expect(screen.getByText(/going to be deleted/).closest('.tvx-portal-target')).toBeTruthy();
    });
  }
});
