/*
 * Runs the alert settings in the whole application against a sample service whose records and
 * failures the tests change. Covered are the account's switch with its confirmation, the tab that
 * each kind of account starts with, and what stays on screen while the service is silent.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { askFailedAgain, renewAnswers } from '@/api/sessionAnswers';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { openApplication } from '../../../tests/support/openApplication';
import { contactChannels } from '../channels/channelsQuestion';
import { personalAlerts } from './personalAlertsQuestion';

const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
/**
 * Looked up anew for each check; the pattern fits only the start because the hint belongs to the
 * same label.
 */
const alerts = () => screen.findByRole('switch', { name: /^Your personal alerts/ });
const waitUntil = (isOn: boolean) =>
  waitFor(async () => expect(((await alerts()) as HTMLInputElement).checked).toBe(isOn));

afterEach(() => inject('userService').logout());

it('switches the alerts of the account once a person is sure and the service agrees', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=personal_alerts', { sites: 1 });
  const level = () => records.accounts.get(OWNER_ID)?.alert_level;

  // The switch moves before the question is answered, and Cancel takes it back.
  await person.click(await alerts());
  await waitUntil(false);
  await press('Cancel');
  await waitUntil(true);

  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Fails a single request, so the same steps can succeed further down.
  records.failures.push({ path: '/alert/level', status: 500, times: 1 });
  await person.click(await alerts());
  await press('Yes, turn off');
  await screen.findByText('Your alerts are as they were');
  await waitUntil(true);
  expect(level()).toBe('ALL');

  await person.click(await alerts());
  await press('Yes, turn off');
  await waitFor(() => expect(level()).toBe('NONE'));
  await waitUntil(false);

  // On the phone they were switched on again.
  const account = records.accounts.get(OWNER_ID);
  // Changed in the service's records only, so the screen can learn of it just by asking again;
  // renewAnswers spares the test the minute between two questions.
  if (account) account.alert_level = 'ALL';
  renewAnswers([personalAlerts]);
  await waitUntil(true);
});

// The newcomer has no channels and so starts with them. The minion is not offered shared alerts,
// which leaves personal alerts as the first tab.
it.each([
  ['newcomer', 'Contact channels 0', 'contact_channels'],
  ['owner', /^Shared alerts/, 'shared_alerts'],
  ['minion', 'Personal alerts', 'personal_alerts'],
])('begins for the %s at %s', async (account, name, tab) => {
  // No tab has this name, so the screen has to choose one and correct the address.
  await openApplication(account, '/alerts?tab=elsewhere', { sites: 1, devices: 1 });
  await screen.findByRole('tab', { name, selected: true });
  await waitFor(() => expect(location.hash).toBe(`#/alerts?tab=${tab}`));
});

it('keeps what is known while the service is silent, and says so until it answers', async () => {
  const { records } = await openApplication('owner', '/alerts?tab=shared_alerts', { sites: 1 });
  // The channels must have arrived before the failure is set up, or there would be nothing to
  // keep.
  await screen.findByRole('heading', { name: 'Core network' });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  records.failures.push({ path: '/communication-channel', noAnswer: true });
  renewAnswers([contactChannels]);
  await screen.findByText('The service does not answer');
  expect(screen.getByRole('heading', { name: 'Core network' })).toBeDefined();
  // The service has to answer again before the failed question is repeated.
  records.failures.length = 0;
  askFailedAgain();
  await waitFor(() => expect(screen.queryByText('The service does not answer')).toBeNull());
});
