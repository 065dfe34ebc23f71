import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import { openShowcase } from '../../../tests/support/openShowcase';

const person = userEvent.setup({ delay: null });
const press = async (name: string | RegExp) =>
  person.click(await screen.findByRole('button', { name }));

let showcase: Awaited<ReturnType<typeof openShowcase>>;
beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  showcase = await openShowcase();
});
afterEach(() => inject('userService').logout());

it('an access point shows its radios side by side, and who is connected', async () => {
  const clients = showcase
    .deviceNamed('Terrace Access Point')
    .outlet.find(({ name }) => name === 'Staff');
  const client = showcase.links.find(({ outlet }) => outlet === clients)?.attached_device_id;
  const name = inject('deviceService').getDevice(client ?? 0)?.enriched_name ?? '';
  await showcase.open('Terrace Access Point');
  const radios = within(await screen.findByRole('region', { name: 'Access point' }));
  const lineOf = (name: string) =>
    radios.getByRole('rowheader', { name }).closest('tr')?.textContent;
  // What the radios have counted is read apart from the device.
  await waitFor(() => expect(lineOf('Received')).toMatch(/GiB.*GiB/));
  expect(lineOf('Channel')).toBe('Channel36 5 GHz6 2.4 GHz');

  const group = within(screen.getByRole('region', { name: 'Clients' }));
  await person.click(group.getByText('Staff'));
  await person.click(group.getByRole('link', { name }));
  await screen.findByRole('heading', { name, level: 1 });
});

it('a locked access point tells nothing before it has a password', async () => {
  const device = showcase.deviceNamed('Terrace Access Point');
  for (const key of device.device_access_keys) key.authentication_status = 'REQUIRED';
  await showcase.open('Terrace Access Point');
  await screen.findByRole('button', { name: 'Unlock now' });
  expect(screen.queryByRole('region', { name: 'Clients' })).toBeNull();
});

it('a locked controller shows its panel while somebody unlocks it', async () => {
  const controller = showcase.deviceNamed('Annex Controller');
  for (const key of controller.device_access_keys) key.authentication_status = 'REQUIRED';
  await showcase.open('Annex Controller');
  await screen.findByRole('button', { name: 'Unlock now' });
  const { data } = inject('unlockDeviceService');
  data.unlockingDevice = true;
  liveChanged();
  await screen.findByText('Controlled devices');
  data.unlockingDevice = false;
  liveChanged();
  await screen.findByRole('button', { name: 'Unlock now' });
});

it('a controller restarts what it manages through its own outlets alone', async () => {
  const controller = showcase.deviceNamed('Annex Controller');
  const other = showcase.deviceNamed('Guest Wi-Fi Director');
  const managed = showcase.deviceNamed('Annex Switch');
  showcase.links.push({
    attached_device_id: managed.id,
    host_device_id: other.id,
    is_fresh: true,
    outlet: other.outlet[0] as (typeof other.outlet)[number],
  });
  const asked = vi.spyOn(showcase.service, 'fetch');
  await showcase.open('Annex Controller');
  await press('Controlled devices');
  const list = within(await screen.findByRole('dialog', { name: 'Controlled devices' }));
  const buttonOf = (name: string) =>
    within(list.getByText(name).closest('[data-testid=entityRow]') as HTMLElement).getByRole(
      'button',
      { name: 'Reboot now' },
    );
  expect(buttonOf('Annex Modem').getAttribute('aria-disabled')).toBe('true');
  await person.click(buttonOf('Annex Switch'));
  await press('Yes, reboot');
  await waitFor(() => expect(managed.status).toBe('OFFLINE'));
  const written = asked.mock.calls
    .filter(([{ method }]) => method === 'PUT')
    .map(([{ url }]) => decodeURIComponent(url.split('/device/')[1] ?? ''));
  expect(written).toEqual([
    `${controller.id}/outlet/switches/cycle?hw_address=${managed.hw_address}`,
  ]);
});
