import { renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { createDeviceDtoFromServiceToEntity } from '@/domain/devices/store/deviceState';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../../sample-service/service';
import { signInAs } from '../../../../tests/support/sampleSession';
import { useDeviceEditing } from './useDeviceEditing';

const SITE = 107_001;
const OTHER_SITE = 107_002;

const sites = inject('agentService');
const devices = inject('deviceService');
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 2, devices: 140 });
  await sites.getAvailableAgents();
  await sites.loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(() => {
  vi.useRealTimers();
  return inject('userService').logout();
});

function named(name: string): Device {
  const device = devices.data.devices.find((one) => one.name === name);
  if (!device) throw new Error(`There is no ${name} here`);
  return device;
}
const onService = ({ id }: Device) =>
  service.records.devices.of(SITE).get(id) as { status: string };
const slowDown = (path: string) => service.records.failures.push({ path, delay: 20, times: 1 });

/** A screen shows the device: the store has a copy from now on. */
const show = (device: Device) =>
  store.dispatch(deviceActions.loadedOne(createDeviceDtoFromServiceToEntity(device)));
const addressOf = ({ id }: Device) =>
  deviceSelectors.selectIpAddressByDeviceId(store.getState(), id);
const copyOf = ({ id }: Device) => deviceSelectors.selectById(store.getState(), id);

it('knows the devices of an opened site: names, pictures, status, what can be done', () => {
  expect(devices.data.devices).toHaveLength(140);
  expect(named('Main Gateway')).toMatchObject({ icon: 'icon-router', isOnline: true });
  expect(named('Camera 4')).toMatchObject({ plugged_in_poe_outlet: true, icon: 'icon-camera' });
  expect(named('Speaker 4').calculated.rssiClass).toBe('tvx-rssi-healthy');
  expect(named('Lighting Processor')).toBe(devices.data.cresnetController?.[0]);
  // The power strip that lets it be restarted comes much later in the list.
  expect(named('File Server')).toMatchObject({ plugged_in_power_outlet: true, isRebootable: true });
});

it('shows after the next refresh what has changed, in the live devices and in the store', async () => {
  const printer = named('Printer 5');
  const notebook = named('Notebook 5');
  for (const device of [printer, notebook]) show(device);
  Object.assign(onService(printer), { status: 'DOWN', ip_addresses: [] });
  expect(addressOf(printer)).toBe(printer.ip);
  service.records.devices.of(SITE).delete(notebook.id);
  const toldStore = vi.fn();
  const stop = store.subscribe(toldStore);

  await devices.getDevices();
  expect(named('Printer 5')).toBe(printer);
  expect(printer).toMatchObject({ isOnline: false, ip_addresses: [] });
  expect(copyOf(printer)).toMatchObject({ isOnline: false });
  expect(addressOf(printer)).toBeUndefined();
  expect(devices.getDevice(notebook.id)).toBeUndefined();
  expect(copyOf(notebook)).toBeUndefined();
  expect(devices.getDevice(named('Duty Phone 6').id)).toBe(named('Duty Phone 6'));
  expect(toldStore).toHaveBeenCalledTimes(1);

  await devices.getDevices();
  expect(toldStore).toHaveBeenCalledTimes(1);
  stop();
});

it('shows all devices, also those whose records hold something odd', async () => {
  const all = devices.data.devices.length;
  Object.assign(onService(named('Main Gateway')), { details: { ip_ports: 'none', room: 7 } });
  Object.assign(onService(named('Core Switch')), { outlet: ['odd', { id: '2', type: 'POE' }] });
  devices.clearData();
  await devices.getDevices();
  expect(devices.data.devices).toHaveLength(all);
  expect(named('Main Gateway').details?.room).toBe('7');
  expect(Object.keys(named('Core Switch').outlet)).toEqual(['2']);
});

it('draws the network with the other links when one is broken', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const link = {
    host_device_id: named('Main Gateway').id,
    attached_device_id: named('Camera 4').id,
  };
  const body = { links: [null, {}, link], from_discovered_links: [null, link] };
  service.records.failures.push({ path: '/network-topology', status: 200, body, times: 1 });
  await devices.getNetworkTopology(SITE);
  expect(devices.data.network_topology).toEqual([link]);
  expect(devices.data.network_topology_from_discovered_links).toEqual([link]);
  logged.mockRestore();
});

it('drops what arrives for a site that was left', async () => {
  for (const path of ['/device', '/link', '/network-topology/enriched']) slowDown(path);
  const fetched = vi.spyOn(service, 'fetch');
  devices.clearData();
  const leaving = devices.getDevices();
  await sites.loadCurrentAgentResourcesProView({ stateParams: { agentId: OTHER_SITE } });
  await leaving;
  await Promise.allSettled(fetched.mock.results.map(({ value }) => value));
  // Whatever was answered before this has been read by now.
  await devices.loadFavourites();

  const ofOtherSite = service.records.devices.of(OTHER_SITE);
  const { data } = devices;
  expect(data.devices.map(({ id }) => id)).toEqual([...ofOtherSite.keys()]);
  const linked = [...Object.keys(data.link_map), ...Object.keys(data.attached_network_map)];
  expect(linked.length).toBeGreaterThan(0);
  expect(linked.filter((id) => !ofOtherSite.has(Number(id)))).toEqual([]);
});

it('reads links and topology with the first refresh and with every fourth after it', async () => {
  const fetched = vi.spyOn(service, 'fetch');
  const linkLoads = async () => {
    fetched.mockClear();
    await devices.getDevices();
    const paths = fetched.mock.calls.map(([{ url }]) => new URL(url).pathname);
    return paths.filter((path) => /\/(link|enriched)$/.test(path)).length;
  };
  devices.clearData();
  const loads = [];
  for (let refresh = 1; refresh <= 6; refresh++) loads.push(await linkLoads());
  expect(loads).toEqual([2, 0, 0, 0, 2, 0]);
});

it.each(['device', 'link', 'network-topology/enriched'])(
  'knows with the next refresh what is plugged in when "%s" could not be read',
  async (path) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    service.records.failures.push({ path: `/agent/${SITE}/${path}`, status: 500, times: 1 });
    devices.clearData();
    await devices.getDevices();
    expect(devices.data.error).toBe(path === 'device');
    await devices.getDevices();
    const all = { plugged_in_power_outlet: true, plugged_in_switch_outlet: true };
    await waitFor(() => expect(named('File Server')).toMatchObject(all));
  },
);

it('counts the devices again as soon as one is removed or matters no more', async () => {
  const { all, vital } = devices.data.dashboard;
  await devices.removeDevice(named('Printer 5').id, true);
  await named('Main Gateway').setProperties({ importance: 'FLOATING' });
  expect(devices.data.dashboard).toMatchObject({ all: all - 1, vital: { all: vital.all - 1 } });
});

describe('while the user edits a device', () => {
  const renamed = async (read: () => Promise<unknown>) => {
    const printer = named('Printer 5');
    Object.assign(onService(printer), { name: 'Renamed' });
    slowDown('/device');
    const reading = read();
    const screen = renderHook(() => useDeviceEditing());
    await reading;
    screen.unmount();
    return printer.name;
  };

  it('starts no refresh until the last screen has ended its edit', async () => {
    const first = renderHook(useDeviceEditing, { initialProps: true });
    const second = renderHook(() => useDeviceEditing());
    const fetched = vi.spyOn(service, 'fetch');
    first.rerender(false);
    await expect(devices.getDevices()).rejects.toThrow('User is interacting');
    await expect(devices.fetchDevice(1)).rejects.toThrow('User is interacting');
    expect(fetched).not.toHaveBeenCalled();
    second.unmount();
    await devices.getDevices();
    expect(fetched).toHaveBeenCalled();
  });

  it('removes offline devices without a word of failure', async () => {
    const screen = renderHook(() => useDeviceEditing());
    await devices.removeOfflineDevices();
    screen.unmount();
  });

  it('opens another site all the same', async () => {
    const screen = renderHook(() => useDeviceEditing());
    await sites.loadCurrentAgentResourcesProView({ stateParams: { agentId: OTHER_SITE } });
    expect(devices.data.devices[0]?.agent_id).toBe(OTHER_SITE);
    screen.unmount();
  });

  it('drops what was asked for before, unless it was wanted in any case', async () => {
    expect(await renamed(() => devices.getDevices())).toBe('Printer 5');
    const { id } = named('Printer 5');
    expect(await renamed(() => devices.fetchDevice(id))).toBe('Printer 5');
    expect(await renamed(() => devices.fetchDevice(id, true))).toBe('Renamed');
  });
});

it('gives the device that was asked for, although others left the list meanwhile', async () => {
  const speaker = named('Speaker 5');
  slowDown(`/device/${speaker.id}`);
  const reading = devices.fetchDevice(speaker.id);
  await devices.removeDevice(named('Main Gateway').id, true);
  expect(await reading).toBe(speaker);
});

it('does not bring a removed device back with an answer that is older', async () => {
  const speaker = named('Speaker 5');
  const before = JSON.stringify([...service.records.devices.of(SITE).values()]);
  service.records.failures.push({
    path: '/device',
    method: 'GET',
    delay: 20,
    status: 200,
    body: JSON.parse(before),
    times: 1,
  });
  const refresh = devices.getDevices();
  await devices.removeDevice(speaker.id, true);
  await refresh;
  expect(devices.getDevice(speaker.id)).toBeUndefined();
});

it('refreshes by itself for as long as the site is open', async () => {
  vi.useFakeTimers();
  devices.clearData();
  await devices.getDevices();
  const fetched = vi.spyOn(service, 'fetch');
  onService(named('Printer 5')).status = 'DOWN';
  await vi.advanceTimersByTimeAsync(31_000);
  expect(named('Printer 5').isOnline).toBe(false);
  sites.cleanCurrentAgent();
  fetched.mockClear();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(fetched).not.toHaveBeenCalled();
});
