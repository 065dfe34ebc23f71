/*
 * Tries the information tab of a device in the whole application, which runs against a sample
 * service. Each test opens the same site with 140 devices, finds some by name in the records of
 * the service, and goes to their pages by the address or the navigation service. What it expects
 * is read from the screen, as people would find it.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
/**
 * Waits for the button to come, since many of them stand on cards that load later. The name has to
 * match in full.
 */
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

afterEach(() => inject('userService').logout());

function find(service: SampleService, name: string) {
  const device = [...service.records.devices.of(SITE).values()].find((one) => one.name === name);
  // A name that the sample lacks fails here and is told, not some steps later as a missing id.
  if (!device) throw new Error(`The sample site has no "${name}"`);
  return device;
}
/**
 * The value is the node right behind its name in the list of facts.
 */
const fact = async (name: string) =>
  (await screen.findByText(name, { selector: 'dt' })).nextSibling;

it('a device that went down with its switch says so and leads there', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 140,
    isCalm: true,
  });
  const gateway = find(service, 'PoE Switch');
  // The outage began an hour ago, 3,600,000 milliseconds, and gets no end, so the switch is still
  // offline when the page shows.
  service.records.timeline.takeDown(gateway, { from: Date.now() - 3_600_000 });
  // The records changed behind the application's back; it has to read the devices again before its
  // screens can tell.
  await inject('deviceService').getDevices();
  inject('deviceNavigationService').goToDevice(find(service, 'Access Point').id, 'info');
  await screen.findByText('This device went down');
  await screen.findByText('PoE Switch, which connects it to the network, is offline too.');
  // The text of neighbouring elements runs together, so the state follows the port without a
  // space.
  expect((await fact('Connected to'))?.textContent).toBe('PoE Switch, Port 3Offline');
  await press('Open PoE Switch');
  await screen.findByRole('heading', { name: 'PoE Switch', level: 1 });
});

it('tells what a device offers and where it is documented', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 140,
    isCalm: true,
  });
  const { id } = find(service, 'PoE Switch');
  location.hash = `#/site/${SITE}/device/${id}`;
  const services = await screen.findByRole('list', { name: 'Services' });
  // The list can be there before all of its items, so the comparison is repeated until it holds.
  // The order counts too.
  await waitFor(() =>
    expect(
      within(services)
        .getAllByRole('listitem')
        .map(({ textContent }) => textContent),
    ).toEqual(['HTTPS', 'SNMP', 'SSH']),
  );
  await screen.findByText(/^[\d.]+ of 65 W$/);
  // No window opens in the test; the address that was asked for is kept for the check below.
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  await press('See it in IT Glue');
  expect(opened.mock.lastCall?.[0]).toBe(`https://documentation.sample.test/itglue/asset/${id}`);
});

it('explains what can be done about an error, and lists what is behind the ports of a gateway', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 140,
    isCalm: true,
  });
  location.hash = `#/site/${SITE}/device/${find(service, 'Video Matrix').id}`;
  await press('How to fix it');
  await screen.findByText('Add devices to the controller');
  await press('OK');
  location.hash = `#/site/${SITE}/device/${find(service, 'Security Gateway').id}`;
  await press('6 devices behind its ports');
  const devices = await screen.findByRole('dialog', { name: 'Devices' });
  await person.click(within(devices).getByText('Apartment Hub'));
  await screen.findByRole('heading', { name: 'Apartment Hub', level: 1 });

  // Entered by hand: nothing on its screen leads to what only a network tells.
  location.hash = `#/site/${SITE}/device/${find(service, 'Old Fax').id}`;
  // The page before showed another device, so its heading has to change before anything is said
  // about this one.
  await screen.findByRole('heading', { name: 'Old Fax', level: 1 });
  await screen.findByRole('heading', { name: 'System' });
  // This query does not wait. That the heading is missing means something only because the System
  // card has come before.
  expect(screen.queryByRole('heading', { name: /^TCP services/ })).toBeNull();
});
