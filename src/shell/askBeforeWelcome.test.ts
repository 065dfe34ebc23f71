/*
 * Leaves for the welcome screen while a bulk action is under way, first cancelling the question
 * and then signing out. The work is held open by hand, so that it is still unfinished both times.
 */
import { screen, waitFor, within } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { writeAll } from '@/api/writeAll';
import '@/devices/bulk/bulk.texts';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

const person = userEvent.setup({ delay: null });
const isSignedIn = () => inject('userService').getUser().isLogged();

it('asks once before the welcome screen ends work on many things, and tells there what was not done', async () => {
  await openApplication('owner', '/account');
  let answer = () => {};
  // Each call stays pending until answer is called, and answer belongs to the latest call.
  const action = () =>
    new Promise<void>((resolve) => {
      answer = resolve;
    });
  // One at a time: only item 1 has begun when the user signs out, so 2 and 3 are the ones
  // reported.
  const options = { failed: 'EDIT_COLUMN.NOT_DELETED', nameOf: String, atOnce: 1 } as const;
  const work = writeAll([1, 2, 3], action, options);

  location.hash = '/welcome';
  await screen.findByRole('dialog', { name: 'Sign out before all is done?' });
  await person.click(screen.getByRole('button', { name: 'Cancel' }));
  await waitFor(() => expect(location.hash).toBe('#/account'));
  expect(isSignedIn()).toBe(true);

  location.hash = '/welcome';
  const question = await screen.findByRole('dialog', { name: 'Sign out before all is done?' });
  await person.click(within(question).getByRole('button', { name: 'Sign out' }));
  await waitFor(() => expect(isSignedIn()).toBe(false));
  // Lets item 1 finish after the sign-out; the work then ends without starting the others.
  answer();
  await work;
  await screen.findByText('2 devices were not deleted.');
});
