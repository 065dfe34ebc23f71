/*
 * Checks restarts and the Wi-Fi switch of players without a screen, by what reaches the sample
 * service. Before each test a fresh session is signed in and the site is loaded, and confirmations
 * are answered with yes. Tests take the client's devices from `deviceNamed` and compare the
 * requests that `watchWrites` has seen.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { rebootDevice } from './rebootDevice';
import { isSonosWifiOn } from './sonosPlayer';
import { changeSonosWifi } from './sonosWifi';

const SITE = 107_001;
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', {
    sites: 1,
    devices: 140,
    // The tests make time pass.
    now: () => Date.now(),
  });
  // Everything here is online but what hangs on this one.
  const hosts = [...service.records.devices.of(SITE).values()];
  // Has to come before the site is loaded below, so that the client reads the switch as online.
  for (const host of hosts) if (host.name === 'PoE Switch 2') host.status = 'ONLINE';
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  vi.spyOn(inject('tvxPopup'), 'confirm').mockResolvedValue(true);
});
afterEach(() => {
  // Real time comes back first, since a logout that waits on a timer would hang under fake ones.
  vi.useRealTimers();
  vi.restoreAllMocks();
  return inject('userService').logout();
});

function deviceNamed(name: string): Device {
  const device = inject('deviceService').data.devices.find((one) => one.name === name);
  if (!device) throw new Error(`There is no ${name}`);
  return device;
}

/** What was changed on the service since: method and the end of the path. */
function watchWrites(): () => string[] {
  // Only watches: without a mocked implementation the calls still reach the service.
  const asked = vi.spyOn(service, 'fetch');
  // Reads the calls when it is invoked, so it can be made before the action. A POST to
  // '.../device/12/action/reboot' becomes 'POST 12/action/reboot'.
  return () =>
    asked.mock.calls
      .filter(([{ method }]) => method !== 'GET')
      .map(([{ method, url }]) => `${method} ${url.split('/device/')[1]}`);
}

describe('restarts', () => {
  // The expected paths are functions because this table is built before any device is loaded.
  it.each<[string, string, (id: (name: string) => number) => string]>([
    ['by itself', 'Main Gateway 3', (id) => `POST ${id('Main Gateway 3')}/action/reboot`],
    [
      'through the Wi-Fi controller that knows it',
      'Ballroom Access Point',
      (id) => {
        const address = encodeURIComponent(deviceNamed('Ballroom Access Point').hw_address ?? '');
        return `PUT ${id('Guest Wi-Fi Director')}/outlet/1/cycle?hw_address=${address}`;
      },
    ],
    [
      'through its controller of audio and video',
      'Foyer Decoder',
      (id) => `PUT ${id('Video Matrix')}/outlet/2/cycle`,
    ],
  ])('%s', async (_, name, expected) => {
    const device = deviceNamed(name);
    device.isRebootable = true;
    device.rebootDisabled = false;
    const writes = watchWrites();
    // Two restarts at the same moment must lead to a single request.
    await Promise.all([rebootDevice(device), rebootDevice(device)]);
    expect(writes()).toEqual([expected((other) => deviceNamed(other).id)]);
    await expect.poll(() => device.isOnline).toBe(false);
  });
});

describe('the Wi-Fi of a player', () => {
  const alert = () => vi.spyOn(inject('tvxPopup'), 'alert').mockResolvedValue(undefined);

  // The looks are 8 seconds apart: the third comes at 24 seconds, the seventh at 56.
  it.each([
    ['has followed at the third look', 'Dining Room Player', 24_000, false, 0],
    ['never follows: people are told after the seventh', 'Library Player', 56_000, true, 1],
  ])('%s', async (_, name, time, isOn, alerts) => {
    const player = deviceNamed(name);
    const told = alert();
    vi.useFakeTimers();
    const change = changeSonosWifi(player, false);
    let isDone = false;
    // Sets a flag instead of awaiting, because the change can't end before the test moves the
    // clock.
    void change.then(() => {
      isDone = true;
    });
    // Stops one second short, at 23 or 55 seconds; the next step goes one second past the mark.
    await vi.advanceTimersByTimeAsync(time - 1000);
    expect(isDone).toBe(false);
    await vi.advanceTimersByTimeAsync(2000);
    expect(isDone).toBe(true);
    expect(isSonosWifiOn(player)).toBe(isOn);
    expect(told).toHaveBeenCalledTimes(alerts);
  });

  it('stays on where nothing else connects the player', async () => {
    const player = deviceNamed('Dining Room Player');
    const outlet = Object.values(player.outlet)[0];
    // Takes away the cable, so switching off the Wi-Fi would cut off the player.
    if (outlet) outlet.ethernet_status = 'DOWN';
    const writes = watchWrites();
    const told = alert();
    await changeSonosWifi(player, false);
    expect(told).toHaveBeenCalledOnce();
    expect(writes()).toEqual([]);
  });
});
