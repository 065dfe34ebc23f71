/*
 * Walks through the two ways in which signing in to a new account can fail, and checks that each
 * gets its own message in the popup.
 */
import { screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { signInNewAccount } from './signInNewAccount';

it('tells a delay from an account that this edition does not admit', async () => {
  const service = await openApplication('newcomer', '/sites');
  await inject('userService').logout();
  const signIn = (account: string) =>
    signInNewAccount(`${account}@sample.test`, 'sample', {
      stateName: 'app.overview',
      stateParameters: {},
    });
  // Fails a single time, so that the later sign-in gets past the authentication and is stopped by
  // the check of access instead.
  service.records.failures.push({ path: '/authentication', status: 503, times: 1 });
  await signIn('newcomer');
  await screen.findByText(/takes longer than usual/);
  await userEvent.click(screen.getByText('OK'));

  await signIn('norbek');
  await screen.findByText(/not for this application/);
  // The login itself had succeeded here, so this shows that the refused user does not stay signed
  // in.
  expect(inject('userService').getUser().isLogged()).toBe(false);
});
