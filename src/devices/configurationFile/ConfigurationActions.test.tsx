/*
 * Tests export and import of a device's configuration through the real buttons and popups, against
 * a sample service that is opened anew for each test. A file comes either from exportDevice, which
 * catches the blob that the page would save, or from text written in the test, and choose gives it
 * to the import. The tests then compare what the popup offers, what the records of the service
 * hold afterwards and which requests were sent.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const person = userEvent.setup();
let service: SampleService;

beforeEach(async () => {
  service = await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 20 });
});
afterEach(async () => {
  await inject('userService').logout();
  vi.restoreAllMocks();
});

/**
 * Gives the record of the service itself, so a later look at it shows what has really been
 * written.
 */
const recordOf = (name: string) => {
  const record = [...service.records.devices.of(SITE).values()].find((one) => one.name === name);
  if (!record) throw new Error(`There is no ${name}`);
  return record;
};
/**
 * Clicks one after the other. A click on a ticked box takes the tick away, so calling this twice
 * restores the selection.
 */
const tick = async (...names: string[]) => {
  for (const name of names) await person.click(await screen.findByRole('checkbox', { name }));
};
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

async function exportDevice(name: string): Promise<string> {
  const files: Blob[] = [];
  // The page makes an object URL of the file it saves; this is where the test gets hold of the
  // content.
  vi.spyOn(URL, 'createObjectURL').mockImplementation((file) => {
    files.push(file as Blob);
    return 'about:blank';
  });
  await tick(name);
  await press('Show details');
  await press('Export');
  await waitFor(() => expect(files).toHaveLength(1));
  await press('Close');
  // Takes the tick off again, or the exported device would be among the targets of the import.
  await tick(name);
  return (await files[0]?.text()) ?? '';
}

async function choose(text: string) {
  await press('Import');
  await press('Choose a file');
  const file = new File([text], 'device.json');
  fireEvent.change(await screen.findByTestId('file-chooser'), { target: { files: [file] } });
}

it('gives others what was exported from one device, and names what they refuse', async () => {
  const file = await exportDevice('PoE Switch');
  // The exported file must not carry the SNMP community, which serves as a password.
  expect(file).not.toContain('community');
  const targets = [recordOf('Access Point'), recordOf('Core Switch')];
  await tick('Access Point', 'Core Switch');
  await press('Show details');
  await choose(file);

  const popup = await screen.findByRole('dialog', { name: 'What should be taken over?' });
  const offer = (name: RegExp) => within(popup).getByRole<HTMLInputElement>('checkbox', { name });
  // Nobody gives several devices one name by mistake, and the file has no password to give them.
  expect(offer(/^Name/).checked).toBe(false);
  expect(within(popup).queryByRole('checkbox', { name: /^Access/ })).toBeNull();
  // Leaves the model out, which is why the models are noted before the change and have to be the
  // same after it.
  await person.click(offer(/^Model/));
  const models = targets.map(({ model }) => model);

  const site = service.records.sites.get(SITE);
  const limit = site?.feature.limit.find(({ name }) => name === 'sensors');
  if (!site || !limit) throw new Error('The site has no limit');
  // With the limit set to what is used already, the site has no sensor to spare. The devices must
  // refuse that setting and still take the others.
  limit.value = site.counters.usage.sensor;
  await press('Apply to 2 devices');
  await press('Yes, change');
  const [card] = await screen.findAllByRole('alert');
  expect(card?.textContent).toContain('Access PointHarbour ClinicSNMP sensors: Its site has all');
  // What they did not refuse they have taken, and the list shows it.
  const { room } = recordOf('PoE Switch').details;
  expect(targets.map(({ details }) => details.room)).toEqual([room, room]);
  expect(targets.map(({ model }) => model)).toEqual(models);
  // The defaults satisfy the type of a list that might be empty.
  const [{ id = 0 } = {}] = targets;
  expect(inject('deviceService').getDevice(id)?.details?.room).toBe(room);
});

it('offers the password of an older file only where all devices have such an access', async () => {
  // Both keys have the same password, so one search shows that neither of them appears on the
  // page.
  const keyOf = (purpose: string) => ({ purpose, username: 'admin', password: 'Kraken7' });
  const keys = ['DEVICE_MANAGEMENT', 'CONFIGURATION_MANAGEMENT'].map(keyOf);
  await tick('PoE Switch', 'Access Point');
  await press('Show details');
  // Nobody knows this service any more.
  const tcp_services = [{ service_id: 9999, port: 22 }];
  await choose(JSON.stringify({ data: { name: 'Old', device_access_keys: keys, tcp_services } }));
  const services = await screen.findByRole<HTMLInputElement>('checkbox', { name: /^TCP services/ });
  expect(services.disabled).toBe(true);
  // The access point has no configuration that is kept.
  const device = await screen.findByRole<HTMLInputElement>('checkbox', { name: /^Access: Device/ });
  const other = screen.getByRole<HTMLInputElement>('checkbox', { name: /^Access: Configuration/ });
  expect([device, other].map(({ checked, disabled }) => [checked, disabled])).toEqual([
    [true, false],
    [false, true],
  ]);
  expect(screen.queryByText(/Kraken7/)).toBeNull();

  // Removes the tick that was set beforehand. The other access and the TCP services are disabled,
  // so nothing is left to apply.
  await person.click(device);
  // Set after the import, so that just the requests from here on are recorded; they still reach
  // the service.
  const sent = vi.spyOn(globalThis, 'fetch');
  await press('Apply to 2 devices');
  await screen.findByRole('dialog', { name: 'Nothing is selected' });
  // The page may read something meanwhile.
  const bodies = sent.mock.calls.map(([, init]) => String(init?.body));
  // A request that changes something has the word mutation in its body, and none may have been
  // sent.
  expect(bodies.filter((body) => body.includes('mutation'))).toEqual([]);
});

it('says no to a file that holds no device', async () => {
  await tick('Access Point');
  await press('Show details');
  // This text isn't JSON, so the import has to fail with a message instead of an empty list of
  // offers.
  await choose('name;type');
  await screen.findByRole('dialog', { name: 'This file holds no device' });
});
