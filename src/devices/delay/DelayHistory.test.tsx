/*
 * Runs the opened application through its screens and compares what they show with the records
 * behind it. The first test is one long story in which the steps build on each other: an outage
 * seen over several periods, a reading that fails, a threshold that is refused and sent again, and
 * an alert switch. Failures are ordered beforehand through the failures list, with times set to 1,
 * so that the next attempt gets through. The second test opens the same history with another role
 * and checks that the threshold field is absent.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
/**
 * In milliseconds, to be added to Date.now().
 */
const HOUR = 3_600_000;
const person = userEvent.setup();

// Both tests open the application anew as another user, so the session of the one before has to
// end.
afterEach(() => inject('userService').logout());

it('list, chart and history tell the same outage; the alert needs a profile of its own', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
    isCalm: true,
  });
  const { devices, timeline, delayThresholds, alertProfiles, failures } = service.records;
  const device = [...devices.of(SITE).values()].at(-1);
  if (!device) throw new Error('The site has no devices');
  const { id, name } = device;
  // The outage runs from 30 to 10 hours ago. Of the last 24 hours it covers 14, of the last week
  // all 20, and these are the figures expected below.
  const from = Date.now() - 30 * HOUR;
  timeline.takeDown(device, { from, to: from + 20 * HOUR });
  await person.click(await screen.findByRole('link', { name }));
  await person.click(await screen.findByRole('link', { name: 'History' }));

  // The day began while the device was away.
  const events = await screen.findByRole('list', { name: 'History' });
  expect(within(events).getAllByText('Came online')).not.toHaveLength(0);
  await screen.findByText(/^Offline 14 h/);
  await person.click(screen.getByRole('button', { name: '1 Week' }));
  await screen.findByText(/^Offline 20 h/);
  expect(location.hash).toMatch(/period=1w$/);

  // What can't be read leaves the chart as it was.
  const start = () => screen.getAllByRole('rowheader')[0]?.textContent;
  // The first row header stands for the period drawn; if it is unchanged after the failure, the
  // former rows are still there.
  const startOfWeek = start();
  failures.push({ path: '/history/rtd', status: 500, times: 1 });
  await person.click(screen.getByRole('button', { name: '1 Month' }));
  await screen.findByText('Sorry');
  await person.click(screen.getByRole('button', { name: 'OK' }));
  expect(start()).toBe(startOfWeek);
  await screen.findByText(/^This period could not be read/);
  // The next choice asks again, though it lies within what was to be read before.
  await person.click(screen.getByRole('button', { name: '1 Day' }));
  await screen.findByText(/^Offline 14 h/);
  expect(screen.queryByText(/could not be read/)).toBeNull();
  // Wait for the stored threshold before typing into the fields.
  await waitFor(() => expect(delayThresholds.get(id)?.packet_loss_percentage).toBe(15));

  const delay = screen.getByRole<HTMLInputElement>('textbox', { name: 'Delay above' });
  await person.clear(delay);
  // Zero lies below the lowest allowed number, so the field shows its range and sends nothing.
  await person.type(delay, '0{Enter}');
  await screen.findByText('A whole number from 1 to 10,000');
  await person.clear(delay);
  failures.push({ path: '/rtd/threshold', method: 'PUT', status: 500, times: 1 });
  await person.type(delay, '44{Enter}');
  await screen.findByText('The threshold was not saved');
  // A refused number stays in the field, so that it need not be typed again.
  expect(delay.value).toBe('44');
  // Leaving the field normally saves. The ordered failure is used up by now, so a second sending
  // would succeed and take the message away.
  await person.tab();
  // It is not sent again before somebody wants it.
  screen.getByText('The threshold was not saved');
  await person.type(delay, '{Enter}');
  await waitFor(() => expect(delayThresholds.get(id)?.latency).toBe(44));

  // Looked up anew at each call, as the switch may be drawn again between the steps.
  const email = () => screen.getByRole<HTMLInputElement>('switch', { name: 'E-mail' });
  await person.click(email());
  // Without a profile of its own the device brings up a question first, and Cancel must leave the
  // switch off.
  await person.click(await screen.findByRole('button', { name: 'Cancel' }));
  expect(email().checked).toBe(false);

  const alerts = inject('alertService');
  await alerts.createAlert(id);
  const own = alerts.getDeviceCustomAlert(id) ?? 0;
  // From here on the device uses its own profile, so the switch writes to it without asking.
  await alerts.updateDeviceCurrentAlert(id, own, 1);
  const told = () => alertProfiles.get(SITE).get(own)?.event_handlers;
  failures.push({ path: '/alert-profile/', method: 'PUT', status: 500, times: 1 });
  await person.click(email());
  await screen.findByText('Ordered failure');
  // After the failure neither the switch nor the stored profile may have changed.
  expect([email().checked, told()]).toEqual([false, []]);
  await person.click(email());
  await waitFor(() => expect(told()).toEqual([{ event_id: 5, medium_id: 1, enabled: true }]));
  await waitFor(() => expect(email().checked).toBe(true));
});

it('who only oversees sites sees the delay, without alerts to set up', async () => {
  const { records } = await openApplication('director', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
    isCalm: true,
  });
  const name = [...records.devices.of(SITE).values()].at(-1)?.name;
  await person.click(await screen.findByRole('link', { name }));
  await person.click(await screen.findByRole('link', { name: 'History' }));
  await screen.findByRole('list', { name: 'History' });
  // The list and the period buttons are awaited first; looking for the missing field earlier would
  // prove nothing, as the page might not be drawn yet.
  await screen.findByRole('button', { name: '1 Week' });
  expect(screen.queryByRole('textbox', { name: 'Delay above' })).toBeNull();
});
