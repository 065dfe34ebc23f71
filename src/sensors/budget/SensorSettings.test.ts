/*
 * Drives the sensor settings of a site through the whole application, against a service whose
 * records the tests read and change. The first test goes from the budget card to the frequency,
 * with one failed and one successful change, and then to the table of devices. The second sets the
 * records to unusual values before it opens the page.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

const HOTEL = 107_003;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('the settings of a site lead to how often its sensors are read, and where they are', async () => {
  const service = await openApplication('owner', `/site/${HOTEL}/settings`, { sites: 3 });
  const { sites, failures } = service.records;
  const site = sites.get(HOTEL);
  await screen.findByText('No sensors left');
  // The search is limited to the budget card, so that the link clicked is the one in that card.
  const budget = within(await screen.findByTestId('metrics-usage'));
  await person.click(await budget.findByRole('link', { name: 'Sensor settings' }));

  const choice = (name: string) => screen.findByRole('button', { name });
  // The button is looked up anew each time, so the state read is that of the current rendering.
  const isChosen = async (name: string) =>
    (await choice(name)).getAttribute('aria-pressed') === 'true';
  expect(await isChosen('30 min')).toBe(true);

  // With `times: 1` only the first change fails; the same click afterwards goes through.
  failures.push({ path: 'sensor-hourly-frequency', status: 500, times: 1 });
  await person.click(await choice('5 min'));
  await screen.findByText('The sensors are read as often as before');
  // After the failure the choice has to be back at what the service still has.
  expect(await isChosen('30 min')).toBe(true);

  await person.click(await choice('5 min'));
  // The record counts readings per hour and the buttons show minutes between them: 60 / 5 = 12.
  await waitFor(() => expect(site?.settings.vigils_hourly_frequency).toBe(12));
  await screen.findByText('More work for the network');
  expect(await isChosen('5 min')).toBe(true);
  // The buttons are disabled during the write, yet the keyboard focus must be on the chosen one
  // afterwards.
  expect(document.activeElement).toBe(await choice('5 min'));

  const table = await screen.findByRole('grid', { name: 'Devices with sensors' });
  const counted = within(table).getAllByRole('link').length;
  // Each row has one link, on the device's name, so the links are compared with the devices that
  // have sensors in the service's own records.
  const watched = [...service.records.devices.of(HOTEL).values()].filter(
    ({ counters }) => counters.usage.snmp + counters.usage.tcp > 0,
  );
  expect(counted).toBe(watched.length);
});

it('a site with too many sensors says so, and a frequency set elsewhere is none of the choices', async () => {
  const service = await openApplication('owner', '/sites', { sites: 3 });
  const site = service.records.sites.get(HOTEL);
  const limit = site?.feature.limit.find(({ name }) => name === 'sensors');
  if (!site || !limit) throw new Error('The hotel has no limit');
  // This works only while the records give the site more than 5 sensors.
  limit.value = 5;
  // 60 / 11 is about 5.45 minutes, which is no whole number and so none of the buttons.
  site.settings.vigils_hourly_frequency = 11;
  // The page opens after the records were changed, so it reads the new values.
  location.hash = `/site/${HOTEL}/settings/sensors`;

  await screen.findByText('This site has more sensors than it may have');
  const choices = await screen.findAllByTestId(/ChangeFrequency-button/);
  expect(choices.map((choice) => choice.getAttribute('aria-pressed'))).not.toContain('true');
});
