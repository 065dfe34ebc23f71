/*
 * Plays through the device actions on the real screen, with the sample service answering behind
 * it. A test opens a device, presses what a person would press, and then checks both the screen
 * and the record that the service holds. Refusals are queued in `service.records.failures` and
 * lost answers come from `loseAnswer`, each set up just before the press that should meet it.
 * Changes made straight to a record stand for what happens elsewhere in the meantime.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { Device } from '../../../sample-service/devices/devices.records';
import type { SampleService } from '../../../sample-service/service';
import { loseAnswer } from '../../../tests/support/loseAnswer';
import { openApplication } from '../../../tests/support/openApplication';
import { noteRestart } from './restarts';

const SITE = 107_001;
const LARGE = { sites: 1, devices: 140 };
const person = userEvent.setup();
/**
 * Waits for the button to appear, and fails if more than one matches the name.
 */
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

// One test switches to the edition of a partner; without the reset the tests after it would run in
// that edition too.
afterEach(async () => {
  await inject('userService').logout();
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

/** Opens a device from its list, so that there is a way back. */
async function openDevice(
  name: string,
  change?: (device: Device) => void,
): Promise<[SampleService, Device]> {
  const service = await openApplication('owner', `/site/${SITE}/devices?search=${name}`, LARGE);
  // This is the service's own record, not the client's device. Changing it changes what the
  // service answers next, and an expectation on it shows what was really stored.
  const device = [...service.records.devices.of(SITE).values()].find((one) => one.name === name);
  if (!device) throw new Error(`There is no ${name}`);
  change?.(device);
  // Has the client read the devices again, so that what `change` did is known before the device is
  // opened.
  await inject('deviceService').getDevices();
  await person.click(await screen.findByRole('link', { name }));
  await screen.findByRole('heading', { name, level: 1 });
  return [service, device];
}

it('what people say of a device stays in the form until the service takes it', async () => {
  const [service, device] = await openDevice('Booking Website');
  await press('Edit name and details');
  const field = (name: string) => screen.findByRole('textbox', { name });
  await person.clear(await field('Name'));
  await person.type(await field('Name'), 'Bookings');
  // The space makes it neither an address nor a host name, so the form has to refuse it.
  await person.type(await field('Address or host name'), 'book ings');
  await press('Save');
  await screen.findByText(/^Enter an address or a host name/);
  await person.clear(await field('Address or host name'));
  await person.type(await field('Address or host name'), 'book.ings.test');
  // Fails once only: the first save meets the 500, and the second press sends the same input
  // without any retyping.
  service.records.failures.push({ path: '/device/', method: 'PUT', status: 500, times: 1 });
  await press('Save');
  await screen.findByRole('alert');
  await press('Save');
  await screen.findByRole('heading', { name: 'Bookings', level: 1 });
  expect(device).toMatchObject({ name: 'Bookings', details: { user_host: 'book.ings.test' } });

  // Two people write a note at the same time; the second one reads the first one's before replacing it.
  await press('Edit name and details');
  await person.type(await field('Note'), 'Mine');
  // Written behind the open form, which still holds the old values. The note collides with the one
  // being typed; the room does not, as the form leaves it alone.
  Object.assign(device.details, { user_note: 'Theirs', room: 'Cellar' });
  await press('Save');
  await screen.findByText('Stored now: Theirs');
  // The first save has only shown the other note, without replacing it.
  expect(device.details).toMatchObject({ user_note: 'Theirs' });
  await press('Save');
  // The room that was stored meanwhile survives, so the save sent the changed note and not the
  // whole form.
  await waitFor(() => expect(device.details).toMatchObject({ user_note: 'Mine', room: 'Cellar' }));
});

it('a device whose new name and place are stored without an answer is saved', async () => {
  const [, device] = await openDevice('Booking Website');
  await press('Edit name and details');
  const name = await screen.findByRole('textbox', { name: 'Name' });
  await person.clear(name);
  // The trailing space is trimmed before saving, hence the heading 'Bookings'.
  await person.type(name, 'Bookings ');
  await person.type(screen.getByRole('textbox', { name: 'Location' }), 'Cellar');
  loseAnswer('PUT', '/device/');
  await press('Save');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await screen.findByRole('heading', { name: 'Bookings', level: 1 });
  // The location was typed without clearing the field, so 'Cellar' lands behind the 'Terrace' that
  // was there.
  expect(device.details.room).toBe('TerraceCellar');
});

it('in the edition of a partner, a device that its customer has named gets a new name, or its own again', async () => {
  settings.APPLICATION_IDENTIFIER = 'saffron';
  await openApplication('saffron', `/site/${SITE}/devices?search=till`, LARGE);
  await person.click(await screen.findByRole('link', { name: 'Bar till' }));
  async function rename(from: string, to: string) {
    await screen.findByRole('heading', { name: from, level: 1 });
    await press('Edit name and details');
    const name = await screen.findByRole('textbox', { name: 'Name' });
    // The form starts with the name that the customer gave, not with the device's own.
    expect(name).toHaveProperty('value', from);
    await person.clear(name);
    // With an empty `to` the field stays cleared, which brings back the device's own name.
    if (to) await person.type(name, to);
    await press('Save');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  }
  await rename('Bar till', 'Counter');
  await rename('Counter', '');
  await screen.findByRole('heading', { name: 'Till', level: 1 });
});

it('a switch goes back when the service refuses; an offline device is only hidden', async () => {
  // Being offline is what turns the deletion into hiding.
  const [service, device] = await openDevice('Till', (till) => {
    till.status = 'DOWN';
  });
  await press('More actions');
  // Looked up anew on each call, so the check after the refusal reads the switch as it is then.
  const isImportant = () => screen.getByRole('switch', { name: /^Important/ });
  service.records.failures.push({ path: '/device/', method: 'PUT', status: 500, times: 1 });
  await person.click(isImportant());
  await screen.findByText('Unable to complete the request, please try again.');
  // The refused change must not stay visible.
  expect(isImportant().getAttribute('aria-checked')).toBe('false');
  await person.click(isImportant());
  await waitFor(() => expect(device.importance).toBe('VITAL'));

  const hide = async () => {
    // Searches within the menu only, which is still open after the switch; the second round has to
    // open it again.
    const menu = within(await screen.findByRole('dialog', { name: 'More actions' }));
    await person.click(menu.getByRole('button', { name: 'Delete device' }));
    await screen.findByRole('heading', { name: 'Hide Till?' });
    screen.getByText(/until it answers again/);
    await press('Yes, hide');
  };
  // Whoever may not do it learns what did not happen, too.
  service.records.failures.push({ path: '/device/', method: 'DELETE', status: 403, times: 1 });
  await hide();
  await screen.findByText('Till could not be removed');
  await press('OK');
  await press('More actions');
  await hide();
  // Back on the list that the device was opened from, with its search kept.
  await waitFor(() => expect(location.hash).toBe(`#/site/${SITE}/devices?search=Till`));
  expect(service.records.devices.of(SITE).has(device.id)).toBe(false);
});

it('a device that was just restarted keeps its buttons, and nobody is asked to delete it', async () => {
  const [, device] = await openDevice('Booking Website');
  await screen.findByRole('button', { name: 'Live ping' });
  // Notes the restart without sending one; the next line then makes the device go offline as a
  // restart would.
  noteRestart([device]);
  device.status = 'DOWN';
  await inject('deviceService').getDevices();
  await screen.findByText(/^It was restarted from here/);
  const ping = screen.getByRole('button', { name: 'Live ping' });
  expect(ping.getAttribute('aria-disabled')).toBe('true');
  for (const name of ['Wake On LAN', 'Delete device']) {
    // `queryByRole` gives null where `getByRole` would throw, so absence can be checked.
    expect(screen.queryByRole('button', { name })).toBeNull();
  }
});
