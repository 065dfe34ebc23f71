/*
 * Runs the device service against a sample service with one site of 140 devices and checks what it
 * derives: links, tags, sensors, controllers, outlets and the phone it runs on. A new sign-in and
 * site load precede each test and a logout follows, since the device service is one shared object.
 * Several tests change the sample service's records or answers, read again, and look at the live
 * devices.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { SampleService } from '../../../../sample-service/service';
import { signInAs } from '../../../../tests/support/sampleSession';
import { beforeAsking } from '../../core/acceptedWrites';

const SITE = 107_001;
const devices = inject('deviceService');
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 140 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(() => inject('userService').logout());

/**
 * Looks in the current list each time, so a test sees the device as it is after a reload. An
 * unknown name gives undefined despite the cast.
 */
const named = (name: string) =>
  devices.data.devices.find((device) => device.name === name) as Device;

it('finds out what lies behind the one device on a port', () => {
  const node = named('Fibre Modem');
  const port = (ids: number[], reachable_devices: (number | string)[] = []) =>
    devices.getResolvedNodeConnectedDevices({
      connected_devices: ids.map((attached_device_id) => ({ attached_device_id })),
      outlet: { details: { reachable_devices } },
    });
  // With two devices on the port nobody can tell which one the others are behind, so the answer is
  // empty.
  expect(port([node.id, 2])).toEqual([]);
  expect(port([node.id], [node.id])).toEqual([]);
  // Ids are compared as text and the node's own is dropped: 5, the node and 6 leave '5' and '6'.
  expect(port([node.id], [5, String(node.id), 6])).toEqual(['5', '6']);
  const link = { host_device_id: node.id, attached_device_id: 5 };
  // Known links win over reachable ids: with a link filed under the unknown port, 5 and 6 no
  // longer count.
  devices.data.network_map[node.id] = { unknown: [link] };
  expect(port([node.id], [5, 6])).toEqual([link]);
});

it('files a link without a port under "unknown"', () => {
  const accessPoint = named('Access Point');
  // Its links carry no interface index, whereas the switch's index 1 becomes the key '1'.
  expect(Object.keys(devices.data.network_map[accessPoint.id] ?? {})).toEqual(['unknown']);
  expect(Object.keys(devices.data.network_map[named('PoE Switch').id] ?? {})).toContain('1');
});

it('knows favourites and tags; without any tag a device has none', async () => {
  const gateway = named('Main Gateway');
  expect(gateway.favourite).toBe(true);
  await devices.setTag(gateway.id, 'family', 'category');
  expect(gateway.keyed_tags).toEqual({ category: 'family' });
  // Only the tag without a value shows in the plain list; the dealer tag turns isSupported on.
  const tags = [{ name: 'new' }, { name: 'dealer', value: 'supported' }];
  devices.setTags({ [gateway.id]: tags }, beforeAsking());
  expect(gateway).toMatchObject({ tags: ['new'], isSupported: true });
  // The gateway isn't in this answer, so the tags that it had are taken away.
  devices.setTags({}, beforeAsking());
  expect(gateway).toMatchObject({ tags: [], keyed_tags: {}, isSupported: false });
});

// partsOf and workedOut reuse their results while the revision stays the same, so a change that
// doesn't raise it would leave lists stale.
it.each<[string, (device: Device) => unknown]>([
  ['a tag', ({ id }) => devices.setTag(id, 'family', 'category')],
  ['other links', (device) => devices.initDeviceProperties(device)],
  ['other alerts', () => devices.updateDevicesAlerts()],
  ['other shared alerts', (device) => device.getAgent()?.fetchDeviceEventProfiles()],
])('lets lists look again at devices that got %s', async (_, change) => {
  const { revision } = devices.data;
  await change(named('Main Gateway'));
  expect(devices.data.revision).toBeGreaterThan(revision);
});

it('knows from the opening of a site how its devices are marked, and what its customers want', async () => {
  const { id: device_id } = named('File Server');
  expect(named('File Server').isRebootable).toBe(true);
  service.records.tags.get(SITE).set(device_id, [{ name: 'dealer', value: 'supported' }]);
  const wish = { device_id, power_management: false, customer_name: 'Films' };
  // Status 200 with a body makes these entries prepared answers rather than failures.
  service.records.failures.push(
    { path: `/agent/${SITE}/customer`, status: 200, body: [{ id: 1, name: 'ada' }] },
    { path: '/customer-data', status: 200, body: [wish] },
  );
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  // The customer's wishes may arrive after the site has loaded, hence the wait; power_management
  // false then takes isRebootable from true to false.
  await waitFor(() => expect(named('File Server').customer_name).toBe('Films'));
  expect(named('File Server')).toMatchObject({ isSupported: true, isRebootable: false });
});

it('keeps the sensors that are still there when they are read again', async () => {
  const { id } = named('Core Switch');
  const record = service.records.devices.of(SITE).get(id);
  if (!record) throw new Error('The service does not know the switch');
  const sensors = service.records.oid_sensors.get(record);
  const load = { id: 1, oid: '1.3.6', name: 'Load' };
  sensors.set(1, load).set(2, { ...load, id: 2 });
  await devices.fetchDeviceOidSensors(id);
  const known = named('Core Switch').sensors?.oid.find((sensor) => sensor.id === 1);
  sensors.clear();
  sensors.set(1, { ...load, name: 'Load of the first core' });
  const told = vi.fn();
  const stop = rootScope.$on('DeviceSensorsUpdatedEvent', told);
  await devices.fetchDeviceOidSensors(id);
  stop();
  expect(named('Core Switch').sensors?.oid).toEqual([known]);
  // The sensor was picked out before the second read, so the new name in it shows that it was
  // updated, not replaced.
  expect(known?.name).toBe('Load of the first core');
  expect(told).toHaveBeenCalledOnce();
});

it('counts the nodes behind controllers for as long as the site has such', async () => {
  await waitFor(() => expect(devices.data.dashboard.zigbee).toEqual({ all: 5, online: 4 }));
  expect(devices.data.dashboard.cresnet).toEqual({ all: 4, connected: 3 });
  const gateway = named('Room Sensors Gateway');
  expect(devices.data.zigbeeDevices).toMatchObject([{ zap_name: gateway.name, channel: 15 }]);
  // The next full refresh no longer lists the gateway, so it is forgotten; with no such controller
  // left the value is null, not an empty list.
  service.records.devices.of(SITE).delete(gateway.id);
  await devices.getDevices();
  expect(devices.data.zigbeeController).toBeNull();
});

it('knows what hangs on an outlet until it is unplugged', async () => {
  const server = named('File Server');
  const plug = server.plugged_in_outlet.find(({ outlet }) => outlet.type === 'POWER');
  if (!plug) throw new Error('The server is not plugged in');
  const plugged = () => devices.getOutletAssoc(plug.device_id)?.[plug.outlet_id] ?? [];
  expect(plugged()).toContain(server.id);
  const host = await devices.fetchDevice(plug.device_id);
  expect(host.outlet[plug.outlet_id]?.devices).toContain(server.id);
  // This only tells the service and notes the write. Clearing and reading again makes the last
  // checks rest on what the service now says.
  await devices.unsetOutletAssoc(server.id, plug.device_id, plug.outlet_id);
  devices.clearData();
  await devices.getDevices();
  expect(plugged()).not.toContain(server.id);
  expect(named('File Server')).toMatchObject({ plugged_in_power_outlet: false });
});

it('finds the phone that it runs on, as soon as the phone knows its address', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const phone = devices.data.devices.find(
    ({ name, isOnline }) => name?.startsWith('Duty Phone') && isOnline,
  ) as Device;
  const getIpAddress = vi
    .fn()
    .mockRejectedValueOnce(new Error('No Wi-Fi'))
    .mockResolvedValue(phone.ip);
  vi.stubGlobal('tarvexNative', { networkInterface: { getIpAddress } });
  inject('agentService').data.current.lan = true;
  // The refresh doesn't wait for the search for the phone, and it succeeds although the search
  // fails, so the outcome needs waitFor.
  await devices.getDevices();
  await waitFor(() => expect(logged).toHaveBeenCalledOnce());
  expect(devices.data.myMacAddress).toBe('');
  await devices.getDevices();
  await waitFor(() => expect(devices.data.myMacAddress).toBe(phone.mac));
  logged.mockRestore();
  vi.stubGlobal('tarvexNative', undefined);
});
