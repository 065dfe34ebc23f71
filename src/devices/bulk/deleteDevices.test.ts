/*
 * Opens the whole application and follows deletions through its screens, through the sign-out and
 * down to the requests that go out. The confirmation popup is replaced in each test, so the test
 * decides what happens while people are asked. The first test calls the shared helper with
 * deletions it can end by hand, and the others run the real actions against the sample service.
 */
import { screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { cutOffWork } from '@/api/cutOffWork';
import { deleteMany } from '@/components/outcome/deleteMany';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { openApplication } from '../../../tests/support/openApplication';
import { removeDevice } from '../actions/removeDevice';
import { deleteDevices } from './deleteDevices';

const SITE = 107_001;

it('how far a deletion is stays in sight on the screens that people go on to', async () => {
  await openApplication('owner', `/site/${SITE}/devices`, { sites: 1, devices: 20 });
  await screen.findByRole('checkbox', { name: 'Core Switch' });
  const { devices } = inject('deviceService').data;
  vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(true);
  // Each deletion stays open until its resolver is called from here, so the count in the dialog
  // moves from 0 to 1 of 2 exactly when the test wants it to.
  const ends: (() => void)[] = [];
  const deletion = deleteMany(
    devices.slice(0, 2),
    () => new Promise<void>((resolve) => ends.push(resolve)),
    {
      asks: { title: 'Delete them?' },
      done: 'EDIT_COLUMN.DELETED',
      refused: 'EDIT_COLUMN.NOT_DELETED',
      nameOf: ({ name }) => name,
    },
    vi.fn(),
  );
  await screen.findByRole('dialog', { name: /0 of 2/ });
  // Leaves the device list while both deletions are still open. A dialog that belonged to that
  // screen would vanish here.
  location.hash = '/sites';
  await screen.findByRole('list', { name: 'Sites' });
  ends[0]?.();
  await screen.findByRole('dialog', { name: /1 of 2/ });
  ends[1]?.();
  await deletion;
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await inject('userService').logout();
});

it('what the end of a session has cut off is told at the next sign-in', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
  });
  await screen.findByRole('checkbox', { name: 'Core Switch' });
  const { devices } = inject('deviceService').data;
  const stored = records.devices.of(SITE);
  const { size } = stored;
  vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(true);
  const deletion = deleteDevices([...devices], vi.fn());
  // One stored device has to be gone before the session ends. Since the deletions start 50 ms
  // apart, others are then still waiting and can be cut off.
  await vi.waitFor(() => expect(stored.size).toBeLessThan(size));
  sessionLifetime.end();
  await deletion;
  expect(cutOffWork()).toEqual([expect.stringMatching(/^\d+ devices were not deleted/)]);
});

it.each<[string, (device: Device) => Promise<unknown>]>([
  [
    'one',
    (device) =>
      removeDevice(device, { deviceId: device.id, isNarrowView: false, selectTab: vi.fn() }),
  ],
  ['many', (device) => deleteDevices([device], vi.fn())],
])(
  '%s: a device that comes back while people are asked is hidden all the same',
  async (_, remove) => {
    const service = await openApplication('owner', `/site/${SITE}/devices`, {
      sites: 1,
      devices: 20,
    });
    await screen.findByRole('checkbox', { name: 'Core Switch' });
    const device = inject('deviceService').data.devices.find(({ name }) => name === 'Core Switch');
    if (!device) throw new Error('There is no Core Switch');
    // The device is offline when the removal begins and online by the time the question is
    // answered. A way of removal worked out after the answer would see the changed state.
    device.isOnline = false;
    vi.spyOn(inject('tvxPopup'), 'confirm').mockImplementation(async () => {
      device.isOnline = true;
      return true;
    });
    const asked = vi.spyOn(service, 'fetch');
    await remove(device);
    // Other requests pass through the same fetch, so they are sifted out. Comparing the whole list
    // also shows that the device was asked for once.
    const deletions = asked.mock.calls.filter(([{ method }]) => method === 'DELETE');
    expect(deletions.map(([{ url }]) => url)).toEqual([
      expect.stringMatching(`/device/${device.id}\\?action=hide$`),
    ]);
    await inject('userService').logout();
  },
);
