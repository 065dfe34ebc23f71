/*
 * Drives the SNMP tab through the whole application against a sample service, whose records the
 * tests read and change directly. Steps go through the buttons and boxes a person would use, and
 * the outcome is checked on the screen, in the records or in both. Where records change after the
 * application has opened, a test often sets `location.hash` to another page and back, so that the
 * tab is built anew from them. Each test opens its own application and signs out at the end.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { ColumnRows } from './browse/ColumnRows';

const SITE = 107_001;
const SWITCH = 20_002;
const DISCARDS = '1.3.6.1.2.1.2.2.1.13';
/** A ready-made set. */
const ENVIRONMENT = 2;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

/**
 * Hands out the service's own records, not copies: what a test changes in `site` or `device`
 * counts for the next request, and `sensors` shows additions and deletions as they happen.
 */
async function openSensors() {
  const service = await openApplication('owner', `/site/${SITE}/device/${SWITCH}?tab=snmp`, {
    sites: 1,
    devices: 20,
  });
  const device = service.records.devices.of(SITE).get(SWITCH);
  const site = service.records.sites.get(SITE);
  if (!device || !site) throw new Error('There is no such device');
  return { service, device, site, sensors: service.records.oid_sensors.get(device) };
}

/**
 * Waits for the button to appear first, so steps can follow one another without waits in between.
 * A string must match the whole label, a regular expression just a part.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

it('values of a device are added, renamed and deleted', async () => {
  const { service, sensors } = await openSensors();
  await screen.findByText('Reading data');
  const uptime = (await screen.findByRole('button', { name: 'Uptime' })).closest('li');
  expect(uptime?.textContent).toMatch(/\d+ (min|hr|day)/);
  await press('Add sensors');
  await press('Single values');
  await press('Add Processor load (%)');
  // The records keep the order in which they were added, so the last one is the newest.
  await waitFor(() => expect([...sensors.values()].at(-1)?.oid).toMatch(/\.11\.9\.0$/));
  await press('More info: sysName');
  await screen.findByText('poe-switch');
  await person.type(await screen.findByRole('searchbox'), 'sysName');
  await screen.findByText(/^\d+ of the \d+ sensors that this site may have/);
  await press('Add sysName');
  await screen.findByText('Added');
  await press('Close');
  // Holds the record itself, so the checks of `custom_name` below see each renaming without
  // looking it up again.
  const added = [...sensors.values()].find(({ name }) => name === 'sysName');
  expect(added?.oid).toMatch(/\.5\.0$/);

  await press('Edit sysName');
  const name = await screen.findByRole('textbox', { name: /Name/ });
  await person.clear(name);
  // One blank is enough to save, as the form refuses nothing but an empty name.
  await person.type(name, ' ');
  await press('Save');
  await waitFor(() => expect(added?.custom_name).toBe(' '));
  await press(/^Edit sysName/);
  await person.clear(await screen.findByRole('textbox', { name: /Name/ }));
  await person.type(await screen.findByRole('textbox', { name: /Name/ }), 'Load');
  await press('Save');
  await screen.findByRole('button', { name: 'Load' });
  expect(added?.custom_name).toBe('Load');

  // Fails one deletion and no more. The first press must therefore show the message and leave the
  // form open; the second, in the same form, gets through.
  service.records.failures.push({ path: '/oid-sensor/', method: 'DELETE', status: 500, times: 1 });
  await press('Edit Load');
  await press('Delete sensor');
  await screen.findByText('The sensor is still there');
  await press('Delete sensor');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Load' })).toBeNull());
  expect([...sensors.values()].includes(added as never)).toBe(false);
});

it('when a site runs out of sensors half-way, one message says so and the ticks tell the rest', async () => {
  const { site, sensors } = await openSensors();
  await press('Add sensors');
  await press('Single values');
  await press('Choose rows of ifInDiscards');
  const all = await screen.findByRole('button', { name: /^Add all/ });
  const limit = site.feature.limit.find(({ name }) => name === 'sensors');
  // Leaves room for three more, whatever is in use: with 10 sensors used, the limit becomes 13. It
  // is set after the list has opened, so the application can't have known it beforehand.
  if (limit) limit.value = site.counters.usage.sensor + 3;
  const before = sensors.size;
  // `hidden` lets the query find the dialog even while a layer above takes it out of the
  // accessibility tree; without it, a covered list would pass for a closed one.
  const ports = { name: 'ifInDiscards', hidden: true };

  await person.click(all);
  await screen.findByRole('button', { name: 'Sensor settings' });
  expect(sensors.size).toBe(before + 3);
  // Several additions may be refused, yet the message must stand there once.
  expect(screen.getAllByText('This site has as many sensors as it may have.')).toHaveLength(1);
  await waitFor(() => expect(screen.queryByRole('dialog', ports)).toBeNull());
  await press('Cancel');
  await press('Choose rows of ifInDiscards');
  const list = await screen.findByRole('dialog', ports);
  // The three rows that got through before the limit are marked when the list is opened again.
  expect(await within(list).findAllByText('Added')).toHaveLength(3);

  // On the second try the site is full from the start. The list has to close again, and following
  // the link in the message must leave no dialog open over the settings.
  await person.click(within(list).getByRole('button', { name: /^Add all/ }));
  await waitFor(() => expect(screen.queryByRole('dialog', ports)).toBeNull());
  await press('Sensor settings');
  await screen.findByRole('grid', { name: 'Devices with sensors' });
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

it('a list around the device hears once of all that were added', async () => {
  const { sensors } = await openSensors();
  await screen.findByText('Reading data');
  const before = sensors.size;
  const onDeviceUpdate = vi.fn();
  const place = { agentId: SITE, deviceId: SWITCH, onDeviceUpdate };
  const column = {
    oid: DISCARDS,
    name: 'ifInDiscards',
    value_type: 2,
    node_type: 'COLUMN',
  } as const;
  // Opens the list of rows by itself with a place made here, so that the spy stands in for the
  // screen around the device.
  openLayer(ColumnRows, { place, column });
  await press(/^Add all/);
  await waitFor(() => expect(onDeviceUpdate).toHaveBeenCalled());
  expect(sensors.size).toBeGreaterThan(before + 1);
  const counters = { sensor_snmp: sensors.size };
  // Compares the whole list of calls, so a second call would fail the test. The one call must
  // carry the final count, not the one after the first sensor.
  expect(onDeviceUpdate.mock.calls).toEqual([[expect.objectContaining({ counters })]]);
});

it('a ready-made set is linked and removed, and its values stand in a card of their own', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const links = records.devices.of(SITE).get(SWITCH)?.overlayLinks();
  // Unlinks every set before the device is opened, so that `Network Traffic` is on offer and not
  // already in use.
  links?.clear();
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=snmp`;
  await press('Add sensors');
  await press(/^Network Traffic *SNMP/);
  await press('Apply');
  await screen.findByRole('heading', { name: 'Network Traffic' });
  // The other set about traffic would tell the same.
  await screen.findByText('1 set fits this device');

  await press('Remove Network Traffic');
  await press('Remove');
  // Removing the set brings the number from 1 back to 3: the set itself and the other one about
  // traffic are on offer again.
  await screen.findByText('3 sets fit this device');
  expect(links?.size).toBe(0);
});

it('a collector that knows no ready-made sets is offered none, and keeps those that it has', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const site = records.sites.get(SITE);
  // Takes one set off the device, so that there would be something to offer if the collector had
  // the capability removed below. The sets still linked must go on showing their values.
  records.devices.of(SITE).get(SWITCH)?.overlayLinks().delete(ENVIRONMENT);
  if (site) site.capabilities = site.capabilities.filter((one) => !one.endsWith('DISCOVER'));
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=snmp`;
  await screen.findByText('Network Traffic');
  await press('Add sensors');
  await screen.findByText('No ready-made set to add');
});

it('what is wrong with one sensor hides no other, and one that a colleague has deleted goes', async () => {
  const { service, sensors } = await openSensors();
  const { failures } = service.records;
  // Two troubles at once: the triggers of one sensor can't be read, and the list of sensors gains
  // a null and an empty entry. The first real sensor must still get its row and its edit button.
  failures.push({ path: '/oid-sensor/1/trigger', status: 500 });
  failures.push({ path: '/oid-sensor', method: 'GET', adds: [null, {}] });
  const [first] = sensors.values();
  location.hash = `/site/${SITE}/devices`;
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=snmp`;
  await press(`Edit ${first?.custom_name}`);
  // Empties the records while the form is open, as if a colleague had been faster. Deleting what
  // is already gone has to end with the sensor off the screen, not with a failure.
  sensors.clear();
  await press('Delete sensor');
  await screen.findByText('No value of this device is watched yet');
});

it('a service that knows some things by other names still tells what a device offers', async () => {
  const service = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const { failures } = service.records;
  // Refuses each GraphQL request that contains one of these words, so the tab has to get by with
  // questions that do without them.
  for (const sends of ['text_match', 'scalars', 'last_update'])
    failures.push({ path: '/graphql', sends, status: 400 });
  const device = service.records.devices.of(SITE).get(SWITCH);
  device?.overlayLinks().set(ENVIRONMENT, 0);
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=snmp`;
  await screen.findByText('Reading data');
  await screen.findByText('temperature');
  await press('Add sensors');
  await press('Single values');
  await person.type(await screen.findByRole('searchbox'), 'sysName');
  await press('Add sysName');
  await screen.findByText('Added');
});

it('a device that could not be read offers its values as soon as its credentials are right', async () => {
  const { service, device } = await openSensors();
  // Kept so that the same credentials can be put back later in the test.
  const known = device.snmp_authentication;
  device.snmp_authentication = null;
  service.records.oid_sensors.get(device).clear();
  device.overlayLinks().clear();
  // Leaves the device and returns, so that the tab starts from the changed records.
  location.hash = `/site/${SITE}/devices`;
  location.hash = `/site/${SITE}/device/${SWITCH}?tab=snmp`;
  await screen.findByText('No SNMP found on this device');
  await screen.findByText(/^It was last asked .+ ago, and offers nothing/);
  expect(screen.queryByRole('button', { name: 'Add sensors' })).toBeNull();

  device.snmp_authentication = known;
  // The credentials are right again in the records, but the screen learns of it through this
  // check. The button for adding must then appear without the page being opened anew.
  await press('Try again');
  await screen.findByText('Reading data');
  await screen.findByRole('button', { name: 'Add sensors' });
  // Where nothing is watched yet, the cards stand on the tab as well.
  expect(await screen.findAllByText('3 sets fit this device')).toHaveLength(2);
});
