/*
 * Runs the sign-in screen in the whole application against a sample service. Before each test the
 * application opens with a session and signs out, so that the test starts at an empty-handed
 * sign-in. The tests then act through labels and roles as a user would, and look at the service's
 * records or at fetch where the screen cannot tell the outcome. Tests that sign in also sign out
 * at the end.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';

/**
 * Without a delay there is no wait on a timer between keystrokes.
 */
const person = userEvent.setup({ delay: null });
let service: SampleService;

beforeEach(async () => {
  service = await openApplication('newcomer', '/sites');
  // Each test gets a sign-in of its own, not the one that the test before has left.
  await screen.findByRole('button', { name: 'Sign out' });
  await inject('userService').logout();
  await screen.findByRole('heading', { name: 'Sign in' });
});
// Runs after a failed test too, so fake timers do not leak into the next one.
afterEach(() => void vi.useRealTimers());

/**
 * A string matches the whole name, so 'Sign in' does not find 'Use single sign-on'.
 */
const press = (name: string) => person.click(screen.getByRole('button', { name }));

async function signIn(account: string) {
  // The field may already hold the name of the last user, so it is emptied first.
  await person.clear(screen.getByLabelText('E-mail'));
  await person.type(screen.getByLabelText('E-mail'), `${account}@sample.test`);
  await person.type(screen.getByLabelText('Password'), 'sample');
  await press('Sign in');
}

/** As a password manager does that tells the page nothing. */
function fillIn(label: string, text: string) {
  const field = screen.getByLabelText(label);
  // React puts a value property of its own on the input to notice changes. The prototype's setter
  // goes past it and no event is fired, so React does not learn of the text.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, text);
}

function tap(times: number) {
  for (let count = 0; count < times; count++) {
    fireEvent.click(screen.getByRole('heading', { name: 'Sign in' }));
  }
}

it('refuses people of a partner edition and leaves no session behind', async () => {
  // Changes the record in the running service, before the sign-in reads it.
  Object.assign(service.records.accounts.get(71_005) ?? {}, { type: 'CUSTOMER' });
  await signIn('newcomer');
  await screen.findByText('The e-mail address or the password is wrong.');
  expect(inject('userService').getUser().isLogged()).toBe(false);
  // Looks at all keys that the service holds, not just at those of this attempt.
  expect([...service.records.keys.values()].every(({ isRevoked }) => isRevoked)).toBe(true);
});

it('signs in with what a password manager or a script of the page has filled in without a word', async () => {
  await person.clear(screen.getByLabelText('E-mail'));
  fillIn('E-mail', 'newcomer@sample.test');
  // Unlike fillIn, this goes through React's own property: React then takes the text as known and
  // would ignore an input event that brings the same one.
  screen.getByLabelText<HTMLInputElement>('Password').value = 'sample';
  // Renders the form again between filling and sending. A controlled field whose text is not in
  // the state yet could be set back here.
  await person.click(screen.getByLabelText('Stay signed in'));
  await press('Sign in');
  await screen.findByRole('button', { name: 'Sign out' });
  await inject('userService').logout();
});

it('asks for the one-time code, sends none that is empty, and takes another after a wrong one', async () => {
  await signIn('code');
  await screen.findByLabelText('One-time code');
  // Set up only now, so the requests of the first step do not count.
  const fetch = vi.spyOn(globalThis, 'fetch');
  await press('Sign in');
  await screen.findByText('Enter the code.');
  expect(fetch).not.toHaveBeenCalled();

  const code = screen.getByLabelText<HTMLInputElement>('One-time code');
  // Full-width digits, sent with Enter instead of the button.
  await person.type(code, '９９９９９９{Enter}');
  await screen.findByText('This code is not valid');
  await waitFor(() => expect(document.activeElement).toBe(code));
  // Arabic digits with a space, filled in without an event: the sign-in succeeds only if the form
  // picks them up and cleans them.
  fillIn('One-time code', '١٢٣ ٤٥٦');
  await press('Sign in');
  await screen.findByRole('button', { name: 'Sign out' });
  await inject('userService').logout();
});

it('sets up the second step that an account must have, and signs in with its first code', async () => {
  await signIn('secure');
  await person.click(await screen.findByText('Cancel'));
  await screen.findByText(/needs a second step to sign in/);

  // Nothing is typed again, so this also shows that the form has kept the address and the password
  // after the cancelled setup.
  await press('Sign in');
  await person.click(await screen.findByText('Set it up now'));
  // The button in the dialog has the same name as the one in the form, so it is looked up inside
  // the dialog.
  const dialog = within(await screen.findByRole('dialog', { name: '2FA' }));
  const code = dialog.getByLabelText('The code that it shows');
  await person.type(code, '000 000');
  await person.click(dialog.getByRole('button', { name: 'Sign in' }));
  await dialog.findByText('The code was not accepted');
  await person.clear(code);
  await person.type(code, '123 456');
  await person.click(dialog.getByRole('button', { name: 'Sign in' }));
  await screen.findByRole('button', { name: 'Sign out' });
  // Makes sure that the session is that of this account and not the one from before the test.
  expect(inject('userService').getUserName()).toBe('secure@sample.test');
  await inject('userService').logout();
});

it('opens the choice of environments after ten quick taps only', async () => {
  // Only these two are faked, and they move along with real time, so waiting for the dialog still
  // works.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  tap(9);
  // The pause starts the count anew: 9 taps and 9 more make 18 without opening anything, and the
  // next one is the tenth in a row.
  vi.advanceTimersByTime(1001);
  tap(9);
  expect(screen.queryByRole('dialog', { name: 'Environment' })).toBeNull();
  tap(1);
  await screen.findByRole('dialog', { name: 'Environment' });
  await press('Close');
});

it('signs in at an endpoint typed by hand without asking the pivot', async () => {
  tap(10);
  await person.click(await screen.findByLabelText('Custom endpoint'));
  const endpoint = await screen.findByLabelText('Endpoint');
  // Saved as the dialog opens, then with an http address: both times it has to stay, as the same
  // field is typed into afterwards.
  await press('Save');
  // The page's content policy would stop its requests.
  await person.clear(endpoint);
  await person.type(endpoint, 'http://cell.test');
  await press('Save');
  await person.clear(endpoint);
  await person.type(endpoint, 'https://cell.test');
  await press('Save');
  await screen.findByText('Signs in at https://cell.test');
  // Back to correct it.
  await person.click(screen.getByLabelText('Custom endpoint'));
  // The dialog comes back with the endpoint chosen before, though its radio button was already
  // selected.
  expect(await screen.findByDisplayValue('https://cell.test')).toBeTruthy();
  await press('Save');

  // Answers each request with a 503, so nothing leaves for the made-up host.
  const fetch = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 503 }));
  await signIn('owner');
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  // The very first request is the check of the password; a lookup at the pivot would have come
  // before it.
  expect(fetch.mock.calls[0]?.[0]).toBe(
    'https://cell.test/user-api/v1/user/owner%40sample.test/authentication',
  );
  // The cell of the sign-in before must not get the tokens of this one.
  expect(inject('configService').getWssEndpoint()).toBe('');
});
