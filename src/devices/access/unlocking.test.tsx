import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { Device } from '../../../sample-service/devices/devices.records';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';
import { openCredentials } from './openCredentials';

const SITE = 107_001;
const person = userEvent.setup({ delay: null });
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const password = () => screen.findByLabelText('Password', { selector: 'input' });

/** Second by second, so that the service can answer in between. */
async function letPass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    await new Promise(setImmediate);
  }
}

let service: SampleService;
let server: Device;

/** A server whose password is not known yet. */
beforeEach(async () => {
  service = await openApplication('owner', '/sites', {
    sites: 1,
    devices: 20,
    now: () => Date.now(),
  });
  const found = [...service.records.devices.of(SITE).values()].find((device) =>
    device.device_access_keys.some(({ purpose }) => purpose === 'OS_MANAGEMENT'),
  );
  if (!found) throw new Error('The site has no server');
  server = found;
  for (const key of server.device_access_keys) key.tryCredentials('', '');
  location.hash = `/site/${SITE}/device/${server.id}`;
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});
afterEach(async () => {
  vi.useRealTimers();
  await inject('userService').logout();
});

it('a device is unlocked with the right password, and locked again when it is removed', async () => {
  // An important device asks for it by itself, once.
  await screen.findByText('This device is protected by a password');
  await press('Unlock');
  const list = within(await screen.findByRole('list', { name: 'Credentials' }));
  await person.click(await list.findByRole('button', { name: 'Unlock System' }));
  await screen.findByText(/^Unlock .*\?$/);
  await press('Unlock');
  await person.type(await screen.findByLabelText('User name'), 'monitor');
  await person.type(await password(), 'wrong{Enter}');
  await screen.findByText('Checking monitor');
  await letPass(20);
  await screen.findByText(/^Refused. Enter/);
  expect(screen.getByLabelText<HTMLInputElement>('User name').value).toBe('monitor');

  await person.clear(await password());
  await person.type(await password(), 'sample{Enter}');
  await screen.findByText('Checking monitor');
  await letPass(20);
  await list.findByText('Unlocked');
  list.getByText('SSH · monitor');

  // As on a computer where nobody was asked yet.
  inject('$localStorage').remove(`tarvex.agent${SITE}.device${server.id}.unlock_notification`);
  await press('Remove the credentials for System');
  await press('Remove');
  await waitFor(() => expect(list.queryByText('Unlocked')).toBeNull());
  await list.findByRole('button', { name: 'Unlock System' });
  location.hash = '/sites';
  await waitFor(() => expect(screen.queryByRole('heading', { name: server.name })).toBeNull());
  location.hash = `/site/${SITE}/device/${server.id}`;
  await screen.findByText('System: needs a password');
  await letPass(1);
  expect(screen.queryByText('This device is protected by a password')).toBeNull();
});

it('people go on while a device checks their password, and learn how it ended', async () => {
  const unlockAndLeave = async (entered: string) => {
    location.hash = `/site/${SITE}/device/${server.id}`;
    await screen.findByRole('heading', { name: server.name });
    inject('unlockDeviceService').unlockDevice(server.id, 'os-management');
    const user = await screen.findByLabelText('User name');
    // Nobody has to type something before they can leave.
    screen.getByRole('button', { name: 'Cancel' });
    await person.clear(user);
    await person.type(user, 'monitor');
    await person.type(await password(), `${entered}{Enter}`);
    await press('Continue in the background');
    location.hash = '/sites';
  };
  for (const [entered, outcome] of [
    ['wrong', `${server.name} is still locked`],
    ['sample', `${server.name} is unlocked`],
  ] as const) {
    await unlockAndLeave(entered);
    // It is told for a moment only.
    for (let second = 0; second < 20 && !screen.queryByText(outcome); second++) await letPass(1);
    screen.getByText(outcome);
  }
});

it('another password can be given while a device does not answer to the former one', async () => {
  const key = server.device_access_keys.find(({ purpose }) => purpose === 'OS_MANAGEMENT');
  if (!key) throw new Error('The server has no key for its system');
  key.authentication_status = 'PENDING';
  await screen.findByRole('heading', { name: server.name });
  openCredentials(server.id);
  const list = within(await screen.findByRole('list', { name: 'Credentials' }));
  await list.findByRole('status', { name: 'Checking' });
  await person.click(list.getByRole('button', { name: 'Unlock System' }));
  await press('Unlock');
  await person.type(await screen.findByLabelText('User name'), 'monitor');
  await person.type(await password(), 'sample{Enter}');
  await letPass(20);
  await list.findByText('Unlocked');
});
