/*
 * Drives devices through the application's services against a sample service with records of its
 * own. Two sides have to be told apart: the Device objects that the deviceService holds, and the
 * records from which they are read. A change to a record shows on a device after it was read
 * again, whereas a change through the device goes to the service first. Refusals are queued in the
 * failures of the sample service, and the clock is faked where unlocking waits. Signing in before
 * and out after each test keeps the tests apart.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { DeviceChanges } from '@/requests/devices/deviceRecord';
import type { SwitchedOutlet } from '../../../sample-service/equipment/createOutlet';
import type { SampleService } from '../../../sample-service/service';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { signInAs } from '../../../tests/support/sampleSession';
import type { Device } from './Device';

const SITE = 107_001;
let service: SampleService;

beforeEach(async () => {
  // The clock is looked up at each call, so the sample service follows the fake time that some
  // tests switch on later. Passing Date.now itself would keep it on the real clock.
  service = await signInAs('owner', { sites: 1, now: () => Date.now() });
  await inject('agentService').getAvailableAgents();
  // The site is chosen before its devices are read, and after the sites themselves have come.
  inject('agentService').setCurrentAgentId(SITE);
  await inject('deviceService').getDevices();
});
afterEach(async () => {
  // Real time comes back first: under a fake clock that nobody advances, any timer in the sign-out
  // would stand still.
  vi.useRealTimers();
  vi.restoreAllMocks();
  await inject('userService').logout();
});

/**
 * Gives the object that the service holds, not a copy, so what a test does to it is seen by the
 * other services as well. A name that is not there fails here, with the name in the message, and
 * not later on an undefined device.
 */
const deviceNamed = (name: string): Device => {
  const device = inject('deviceService').data.devices.find((one) => one.name === name);
  if (!device) throw new Error(`The sample site has no "${name}"`);
  return device;
};
/**
 * The other side of a device: its record in the sample service. Changing it leaves the device as
 * it is until the next read.
 */
const recordOf = ({ id }: Device) => {
  const record = service.records.devices.of(SITE).get(id);
  if (!record) throw new Error(`The sample service has no device ${id}`);
  return record;
};

describe('what a device is, by its record', () => {
  it.each([
    [
      'Site Monitor',
      { typeLabel: 'Tarvex Box', icon: 'icon-tarvex-box', enriched_type: { id: 77 } },
    ],
    ['Branch Monitor', { typeLabel: 'Norbek', icon: 'icon-norbek', enriched_type: { id: 76 } }],
    ['Old Fax', { isDummy: true, isOnline: undefined, is_blockable: false, mac: undefined }],
    ['Lift Telephone', { isProxy: true, ip_addresses: undefined }],
    ['Booking Website', { isExternalIPDevice: true, fromSubnet: false, is_blockable: false }],
    ['Branch Printer', { isExternalIPDevice: false, fromSubnet: true }],
    ['Blocked Tablet', { isOnline: null, isUnreachable: false, customGracePeriod: 1800 }],
    ['Neighbour Phone', { is_blacklisted: true }],
    ['F4:5C:89:10:20:30', { enriched_name: 'A Cisco device', typeGroupLabel: 'Network' }],
    ['Till', { enriched_model: 'Till 4', typeLabel: 'Printer', vital: false }],
    ['Video Matrix', { partnerIdentifier: { badge: 'wyrestorm', tile: 'wyrestorm' } }],
    ['Main Gateway', { vital: true, isAuthenticated: true, ip_blocks: { last: '1' } }],
  ])('%s', (name, fields) => {
    // Null, undefined and false are different answers in this comparison: isOnline is undefined
    // for the fax but null for the blocked tablet.
    expect(deviceNamed(name)).toMatchObject(fields);
  });

  it.each([
    ['hw_address', { isExternalIPDevice: false }],
    ['ip_addresses', { ip: undefined }],
    ['details', { isAuthenticatedForGenericPurpose: false, computed_location: '' }],
    ['device_access_keys', { isAuthenticated: true }],
  ])('can be told although a search answers null for its %s', (field, fields) => {
    // The tested field comes last, so its null wins over the value from the record.
    const record = { ...recordOf(deviceNamed('Main Gateway')), outlet: [], [field]: null };
    expect(inject('deviceFactory').createDevice(record)).toMatchObject(fields);
  });

  it('is named after its kind as long as it has no name, also one of our own boxes', () => {
    const box = deviceNamed('Site Monitor');
    // A name equal to the hardware address counts as no name.
    box.updateDeviceWith({ name: box.mac as string });
    expect(box.enriched_name).toBe('Tarvex Box');
  });

  it('is where its switch is, when nobody said where', () => {
    const camera = deviceNamed('Camera 5');
    const host = inject('deviceService').getDevice(camera.plugged_in_outlet[0]?.device_id ?? 0);
    camera.updateDeviceWith({ details: { room: '', zone: 'Outside' } });
    expect(camera.computed_location).toBe('Outside');
    // The room is already empty from the update before, and now the zone goes too. With nothing of
    // its own left, the camera takes room and zone from the device whose outlet it hangs on,
    // joined by a comma.
    camera.updateDeviceWith({ details: { zone: null } });
    expect(camera.computed_location).toBe(`${host?.details?.room}, ${host?.details?.zone}`);
  });

  it('knows the parts of a merged device', () => {
    const part = deviceNamed('Second Port of the Server');
    expect(part.isMainDevice()).toBe(false);
    // The main device lists its other parts and not itself.
    expect(deviceNamed('Dual Homed Server').secondaryDevices).toEqual([part.id]);
  });
});

/**
 * Picks from a device just the fields that a change names, so that the states before and after can
 * be compared without the rest.
 */
const fieldsOf = (device: Device, fields: DeviceChanges) =>
  Object.fromEntries(Object.keys(fields).map((name) => [name, Reflect.get(device, name)]));

const KEY = { purpose: 'OS_MANAGEMENT', protocol: 'SSH', authentication_status: 'X' } as const;

it.each<[string, DeviceChanges]>([
  ['address', { ip_addresses: ['10.0.0.1', '10.0.0.2'] }],
  ['name', { names: { dns: 'gw' } }],
  ['access key', { device_access_keys: Array(9).fill(KEY) }],
])('forgets the %s that a whole record no longer has', async (_, former) => {
  const gateway = deviceNamed('Main Gateway');
  // A deep copy, because updates are merged into the device in place; nested values held by
  // reference could change along with it.
  const before = structuredClone(fieldsOf(gateway, former));
  gateway.updateDeviceWith(former);
  // Makes sure that the update took hold. Otherwise the last comparison would also pass if nothing
  // had ever been changed.
  expect(fieldsOf(gateway, former)).not.toEqual(before);
  // A refresh takes in the whole record, so names and list entries that it lacks have to go, while
  // the partial update above added to what was there.
  await gateway.refresh();
  expect(fieldsOf(gateway, former)).toEqual(before);
});

it('can be read again also when its site is not open', async () => {
  const record = recordOf(deviceNamed('Main Gateway'));
  // Built under another name, so that the right one can come from nowhere but the read.
  const device = inject('deviceFactory').createDevice({ ...record, outlet: [], name: 'Former' });
  inject('deviceService').clearData();
  expect(await device.refresh()).toMatchObject({ name: 'Main Gateway', icon: 'icon-router' });
});

it('adds shared alerts once, and replaces them when all are told', () => {
  const gateway = deviceNamed('Main Gateway');
  gateway.updateDeviceWith({ event_profile_ids: [5] });
  // The addition goes behind what is there, and a set drops repeats: [5] and [3, 3, 5] become [5,
  // 3].
  gateway.updateDeviceWith({ event_profile_ids_add: [3, 3, 5] });
  expect(gateway).toMatchObject({ event_profile_ids: [5, 3], is_alerted: true });
  // The plain field replaces the list, so neither 5 nor 3 is left.
  gateway.updateDeviceWith({ event_profile_ids: [7] });
  expect(gateway.event_profile_ids).toEqual([7]);
});

it('is no longer watched by a shared alert that was taken off', async () => {
  const gateway = deviceNamed('Main Gateway');
  // Taking off an alert that the device does not have is refused, so the same call has to succeed
  // after 905 was added.
  await expect(gateway.removeEventProfile(905)).rejects.toThrow('no event profile for this device');
  gateway.addEventProfileId(905);
  expect(gateway.is_alerted).toBe(true);
  await gateway.removeEventProfile(905);
  expect(gateway).toMatchObject({ event_profile_ids: [], is_alerted: false });
});

describe('changing what people may edit', () => {
  it('shows here what the service has accepted', async () => {
    const till = deviceNamed('Till');
    await till.setProperties({ room: 'Bar', custom_name: 'Bar Till', user_type: 4 });
    expect(till).toMatchObject({
      name: 'Bar Till',
      details: { room: 'Bar' },
      typeLabel: 'PoE Switch',
      vital: true,
    });
    // Type 4 had made the till a vital PoE switch; type 0 takes back the label, the icon and the
    // vital mark together.
    await till.setProperties({ user_type: 0 });
    expect(till).toMatchObject({ typeLabel: 'Generic', icon: 'icon-generic', vital: false });
    // An empty custom name clears it, and the device falls back to the name it had before. The
    // result of the call and the device itself must agree on that.
    expect(await till.setProperties({ custom_name: '' })).toMatchObject({ name: 'Till' });
    expect(till.name).toBe('Till');
    // A host given by hand empties what was known of the addresses and the names.
    await till.setProperties({ user_host: 'till.example.com' });
    expect(till).toMatchObject({ ip_addresses: [], ip_blocks: undefined, names: {} });
  });

  it('changes nothing when the service refuses', async () => {
    service.records.failures.push({ path: '/device/', method: 'PUT', status: 409 });
    const till = deviceNamed('Till');
    // The caller gets the refusal with its status, and the new name must not have been shown in
    // advance.
    await expect(till.setProperties({ custom_name: 'Bar Till' })).rejects.toMatchObject({
      status: 409,
    });
    expect(till.name).toBe('Till');
  });
});

describe('unlocking', () => {
  // Counts the reads without replacing them: the spy still calls the method, so the device is
  // brought up to date as usual.
  const reads = () => vi.spyOn(inject('deviceService'), 'fetchDevice');
  const CONFIGURATION = 'CONFIGURATION_MANAGEMENT';

  it('waits until the credentials were tried', async () => {
    vi.useFakeTimers();
    const gateway = deviceNamed('Main Gateway');
    // Not awaited yet. The call waits on timers that move only when the test advances them, so
    // awaiting it here would never end.
    const unlocked = gateway.unlock(CONFIGURATION, 'admin', 'sample');
    await vi.advanceTimersByTimeAsync(12_000);
    await unlocked;
    expect(gateway.hasAuthenticationFor(CONFIGURATION)).toMatchObject({ username: 'admin' });
  });

  it('reads the device once even when nothing is pending', async () => {
    vi.useFakeTimers();
    const gateway = deviceNamed('Main Gateway');
    // Trying the credentials does nothing here, so no key starts to wait. One read is still
    // expected, since the device has to learn how its keys stand.
    for (const key of recordOf(gateway).device_access_keys) key.tryCredentials = () => {};
    const fetchDevice = reads();
    const unlocked = gateway.unlock(CONFIGURATION, 'admin', 'sample');
    await vi.advanceTimersByTimeAsync(4000);
    await unlocked;
    expect(fetchDevice).toHaveBeenCalledTimes(1);
  });

  it('gives up after a minute of waiting, with the key that still waits', async () => {
    vi.useFakeTimers();
    const gateway = deviceNamed('Main Gateway');
    // The keys wait from the start, and trying them does nothing, so no read ever finds them
    // settled.
    for (const key of recordOf(gateway).device_access_keys) {
      key.authentication_status = 'PENDING';
      key.tryCredentials = () => {};
    }
    const fetchDevice = reads();
    const outcome = vi.fn();
    // The handler is attached at once, because the refusal comes while the clock is being
    // advanced; without one it would count as an unhandled rejection.
    gateway.unlock(CONFIGURATION, 'admin', 'sample').catch(outcome);
    // Fifteen rounds of 4000 ms make a minute. One millisecond before its end all 15 reads are
    // done and the call is still open; the last millisecond ends it without a sixteenth read.
    await vi.advanceTimersByTimeAsync(15 * 4000 - 1);
    expect(fetchDevice).toHaveBeenCalledTimes(15);
    expect(outcome).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(fetchDevice).toHaveBeenCalledTimes(15);
    // The call rejects with the access key itself and not with an Error, so the caller can see
    // which purpose is still waiting.
    expect(outcome).toHaveBeenCalledWith(
      expect.objectContaining({ purpose: CONFIGURATION, authentication_status: 'PENDING' }),
    );
  });
});

describe('authorization', () => {
  it('offers to unlock a device that asks for credentials, and no other', async () => {
    const showUnlockNotice = vi.spyOn(inject('unlockDeviceService'), 'showUnlockNotice');
    const gateway = deviceNamed('Main Gateway');
    await gateway.authorize('device-management');
    expect(showUnlockNotice).not.toHaveBeenCalled();
    // Changes the service's side only; without the refresh the device would still go by the keys
    // it read before.
    for (const key of recordOf(gateway).device_access_keys) key.authentication_status = 'REQUIRED';
    await gateway.refresh();
    await gateway.authorize('device-management');
    expect(showUnlockNotice).toHaveBeenCalledWith(gateway.id, 'device-management');

    // It has no key but those for its system and for scripts.
    const server = deviceNamed('File Server');
    for (const key of recordOf(server).device_access_keys) key.authentication_status = 'REQUIRED';
    await server.refresh();
    await server.authorize('os-management');
    // Looks at the last call, as the spy has already seen the one for the gateway.
    expect(showUnlockNotice).toHaveBeenLastCalledWith(server.id, 'os-management');
  });

  it('takes credentials back from devices behind an integration', async () => {
    vi.spyOn(console, 'info').mockImplementation(() => {});
    const gateway = deviceNamed('Main Gateway');
    await expect(gateway.unauthorize()).rejects.toThrow('have not unauthorizable capability');
    // Set by hand, to get past the check that has just refused the call.
    gateway.capabilities.unauthorizable = true;
    await gateway.unauthorize();
    expect(gateway.isLocked('DEVICE_MANAGEMENT')).toBe(true);
    // Set once more, so that the second attempt passes the capability check and fails at a later
    // step, as its different message shows.
    gateway.capabilities.unauthorizable = true;
    await expect(gateway.unauthorize()).rejects.toThrow('Unable to identify');
  });

  it('is refused where the site lacks the integration', async () => {
    const bell = deviceNamed('Back Door Bell');
    await expect(bell.authorize()).rejects.toThrow('does not have authorizable capability');
  });
});

describe('power and reboot', () => {
  /** What hangs on an outlet of the power strip. */
  const onPowerStrip = () => {
    const strip = deviceNamed('Rack Power Strip');
    const device = inject('deviceService').data.devices.find(({ plugged_in_outlet: links }) =>
      links.some((link) => link.device_id === strip.id),
    ) as Device;
    const link = device.plugged_in_outlet.find(({ device_id }) => device_id === strip.id);
    const outlet = recordOf(strip).outlet.find(({ id }) => id === link?.outlet_id);
    // The strip and the device are the application's objects, but the outlet is the one in the
    // service's record. Switching it here is what somebody else would have done meanwhile.
    return { strip, device, outlet: outlet as SwitchedOutlet };
  };

  it('reads the outlet again before it offers to switch it', async () => {
    const { strip, device, outlet } = onPowerStrip();
    outlet.power = 'OFF';
    // This has to read the outlet, since the device was told nothing of the change above.
    await device.buildDeviceCapability();
    expect(device.capabilities).toMatchObject({
      powerVisible: true,
      powerDisabled: false,
      isDisabled: true,
      poweringDevices: { smartplug: { [strip.id]: strip } },
    });
    outlet.setPower('ON');
    await device.buildDeviceCapability();
    expect(device.capabilities).toMatchObject({ powerDisabled: true, isDisabled: true });
  });

  it('offers nothing where the customer wants no power control', async () => {
    const { device } = onPowerStrip();
    // Set on the device alone, with the outlet untouched, so it must be this setting that takes
    // all three offers away.
    device.power_management = false;
    await device.buildDeviceCapability();
    expect(device.capabilities).toMatchObject({
      power: false,
      isRebootable: false,
      powerVisible: false,
    });
  });

  it('switches the port of a PoE switch that the device hangs on', async () => {
    const camera = deviceNamed('Camera 5');
    await camera.buildAttachedDeviceNetworkMap();
    expect(camera.switch).toEqual({ poeOnOffVisible: true, poeOnOffDisabled: false });
  });

  it.each([
    ['Ballroom Access Point', 'Guest Wi-Fi Director'],
    ['Foyer Decoder', 'Video Matrix'],
    ['Conference Screen', 'Conference Matrix'],
  ])('restarts the %s through the %s', async (name, controllerName) => {
    const [device, controller] = [deviceNamed(name), deviceNamed(controllerName)];
    expect(device).toMatchObject({ isRebootable: true, rebootDisabled: false });
    recordOf(controller).status = 'OFFLINE';
    await controller.refresh();
    // It was the controller that was read again, so the device is asked to work out anew what it
    // can offer.
    device.setDeviceCapability();
    expect(device).toMatchObject({ isRebootable: false, rebootDisabled: true });
  });
});

describe('ways into a device from outside', () => {
  const ssh = { service: 'ssh', port: 22 };
  const added = { service: 'http', port: 8123, method: 'custom', isSecure: true } as const;

  it('keeps the connections that people add with the device, and what was refused it never shows', async () => {
    const gateway = deviceNamed('Main Gateway');
    // Held on to from before the changes: the device must go on filling this same array, also
    // through a refresh, so that whoever keeps it sees the current connections.
    const services = gateway.c2eServices;
    await gateway.createCustomConnection(added);
    // The same connection again, now with an id. It takes the place of the first, as the count of
    // one further down shows.
    await gateway.createCustomConnection({ ...added, id: 's1' });
    await gateway.refresh();
    expect(gateway.c2eServices).toBe(services);
    expect(services).toEqual(expect.arrayContaining([expect.objectContaining(ssh)]));
    expect(gateway.getCustomConnection('s1')).toMatchObject(added);

    // Two refusals, one for the creation and one for the deletion that follow. They are used up by
    // then, so the second deletion goes through.
    service.records.failures.push({ path: '/device/', method: 'PUT', status: 500, times: 2 });
    await expect(gateway.createCustomConnection({ ...added, port: 8124 })).rejects.toThrow();
    await expect(gateway.deleteCustomService(added)).rejects.toThrow();
    expect(services.filter(({ method }) => method)).toHaveLength(1);
    await gateway.deleteCustomService(added);
    expect(services.filter(({ method }) => method)).toHaveLength(0);
  });

  it('shows the latest session of each port that the device still offers', async () => {
    const gateway = deviceNamed('Main Gateway');
    const session = {
      device_id: gateway.id,
      device_port: 22,
      protocol: 'ssh',
      status: 'ACTIVE' as const,
    };
    service.records.sessions_to_devices.set(SITE, [
      { ...session, id: '3' },
      { ...session, id: '2', status: 'CLOSED' },
      { ...session, id: '1', device_port: 2222 },
      { ...session, id: '0', device_port: 8080, protocol: 'http' },
    ]);
    gateway.updateDeviceWith({ details: { ip_ports: [{ port: 22 }, { port: 8080 }] } });
    await gateway.updateConnectionsStatus();
    // Of the two sessions on port 22, 3 stays and the closed 2 goes. Session 1 is dropped because
    // 2222 is not among the device's ports. Session 0 stays, named after the service on port 8080
    // and not after its own protocol.
    expect(gateway.latestConnections).toEqual([
      { ...session, id: '3', c2eService: { ...ssh, isActive: true, isSecure: true } },
      expect.objectContaining({
        id: '0',
        c2eService: { service: 'http-proxy', port: 8080, isActive: true, isSecure: true },
      }),
    ]);
  });
});

it('watches one more value, and asks for it when none was read yet', async () => {
  const gateway = deviceNamed('Main Gateway');
  const sensor = { oid: '1.3.6.1.2.1.1.3.0', name: 'Uptime' };
  // A value of 0 stands for not read yet, so the device asks for one. The second sensor brings 42
  // along and keeps it.
  await gateway.createOidSensor(sensor, 0);
  await gateway.createOidSensor({ ...sensor, oid: '1.3.6.1.2.1.1.5.0' }, 42, 'answer');
  const [asked, given] = gateway.sensors?.oid ?? [];
  expect(given).toMatchObject({ id: 2, latest_value: 42, latest_enum_value: 'answer' });
  // Creating the sensor does not wait for its value, so the test has to.
  await waitFor(() => expect(Number(asked?.latest_value)).toBeGreaterThan(0));
  await gateway.refresh();
  // The sensors survive a refresh because updates leave that field out when they merge a record.
  expect(gateway.sensors?.oid).toEqual([asked, given]);
});

it.each([
  [404, 'The configuration was deleted'],
  [500, 'Unable to retrieve data'],
])('names a linked page that answers with %s', async (status, name) => {
  service.records.failures.push({ path: '/organization/', status });
  const gateway = deviceNamed('Main Gateway');
  // The link is kept whatever the answer; a failure shows only in the name, which tells a deleted
  // page from one that could not be read.
  await gateway.linkToExternalAsset('ITGLUE', 'o1', `a${status}`, true);
  expect(gateway.linkedAsset).toEqual({ uid: `a${status}`, name });
});

it('the name of a page comes too late for a device that has another one by now', async () => {
  const gateway = deviceNamed('Main Gateway');
  gateway.linkedAsset = { uid: 'former' };
  const release = holdAnswers('/organization/');
  const named = gateway.linkToExternalAsset('ITGLUE', 'o1', 'former', true);
  // The link changes while the answer is held back, so it must be set before the release. The name
  // then arrives for "former" and must not bring that link back.
  gateway.linkedAsset = { uid: 'latter', name: 'Gateway' };
  release();
  await named;
  expect(gateway.linkedAsset.uid).toBe('latter');
});
