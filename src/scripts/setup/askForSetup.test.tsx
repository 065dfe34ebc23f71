/*
 * Tests the script setup from question to answer: each test renders Layers, opens the window with
 * askForSetup, works it by keyboard and mouse, and awaits the promise. The cases are a full edit,
 * a shared site where nothing can be changed, and a list whose values are long only when taken
 * together.
 */
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { Layers } from '@/kit/layers/Layers';
import type { DriverParameter } from '@/requests/scripts/scriptRecords';
import { askForSetup } from './askForSetup';

const limit: DriverParameter = {
  id: 1,
  name: 'warn_above',
  label: 'Warn above',
  value_type: 'NUMBER',
  value: 85,
};
/**
 * It has no label, so the tests find its field by the name 'skipped'.
 */
const ports: DriverParameter = {
  id: 2,
  name: 'skipped',
  label: '',
  value_type: 'LIST',
  value: ['49'],
};

// Takes down what was rendered, so that the next test finds only its own window.
afterEach(cleanup);

it('gives numbers as numbers, and says which values were changed', async () => {
  const user = userEvent.setup();
  render(<Layers />);
  // Not awaited yet: the promise settles only when the window is closed.
  const answer = askForSetup({
    existingParameters: [limit, ports],
    isAuthenticationRequired: true,
  });
  const apply = await screen.findByRole('button', { name: 'Apply' });
  expect(apply.getAttribute('aria-disabled')).toBe('true');
  // The blanks are on purpose: those around the user name must go, the one after the password must
  // stay.
  await user.type(screen.getByLabelText('User name'), ' monitor ');
  await user.type(screen.getByLabelText('Password'), 'secret ');

  await user.click(screen.getByRole('button', { name: 'Remove 49' }));
  // The login is complete by now, but a required list without values still holds the form back.
  expect(apply.getAttribute('aria-disabled')).toBe('true');
  // Enter adds '50' without its blanks and must not send the form.
  await user.type(screen.getByLabelText('skipped'), ' 50 {Enter}');
  await user.clear(screen.getByLabelText('Warn above'));
  // A decimal comma is understood: the answer below has the number 90.5.
  await user.type(screen.getByLabelText('Warn above'), '90,5');
  // Not confirmed by Enter. Going on to the Apply button leaves the field, and that alone has to
  // add '51'.
  await user.type(screen.getByLabelText('skipped'), '51');
  await user.click(apply);

  const changed = [
    { ...limit, value: 90.5 },
    { ...ports, value: ['50', '51'] },
  ];
  expect(await answer).toEqual({
    credentials: { username: 'monitor', password: 'secret ', store: false },
    parameters: changed,
    changedParameters: changed,
  });
});

it('asks for nothing but a look on a site that somebody else owns', async () => {
  const user = userEvent.setup();
  render(<Layers />);
  const answer = askForSetup({
    existingParameters: [limit, ports],
    isAuthenticationRequired: false,
    isCollaborated: true,
  });
  const apply = await screen.findByRole('button', { name: 'Apply' });
  await waitFor(() => expect(apply.getAttribute('aria-disabled')).toBe('true'));
  // The value is still shown, but without a button to remove it.
  expect(screen.queryByRole('button', { name: 'Remove 49' })).toBeNull();
  await user.keyboard('{Escape}');
  expect(await answer).toBeUndefined();
});

it('does not hold all values of a list together against the limit of a single one', async () => {
  const user = userEvent.setup();
  render(<Layers />);
  // Each value is 60 long and within the limit of 100, but joined with ', ' they come to 122.
  const existingParameters = [{ ...ports, value: ['x'.repeat(60), 'y'.repeat(60)] }];
  const answer = askForSetup({ existingParameters, isAuthenticationRequired: false });
  await user.click(await screen.findByLabelText('skipped'));
  // No count towards the 100 may appear once the field has the focus.
  expect(screen.queryByText(/ \/ 100$/)).toBeNull();
  await user.keyboard('{Escape}');
  await answer;
});
