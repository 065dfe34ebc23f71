/*
 * Checks that an answer given before a write, but delivered after it, does not undo that write in
 * the services or the store. Each test signs in at the sample service and opens one site;
 * `askBefore` then holds back the answer to a question until the write is through. The table takes
 * one kind of record per row, and the tests after it cover the remaining fields of an older
 * answer, records that were added meanwhile and changes made by others.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { createDeviceDtoFromServiceToEntity } from '@/domain/devices/store/deviceState';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { deviceThunks } from '@/domain/devices/store/deviceThunks';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import type { Site } from '../../../sample-service/sites/sites.records';
import { signInAs } from '../../../tests/support/sampleSession';

const SITE = 107_001;
const sites = inject('agentService');
const devices = inject('deviceService');
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 2, devices: 20 });
  await store.dispatch(agentsThunks.loadParallel());
  await sites.loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(() => inject('userService').logout());

/** The service answers at once, but its answers come only after the work is done. */
async function askBefore(ask: () => Promise<unknown>, work: () => Promise<unknown>) {
  // Taken before the spy replaces it, so that the mock can still reach the real answers.
  const { fetch } = service;
  let deliver = () => {};
  const delivery = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  // The answer is made before the wait, so it shows the records as they were before the work.
  const held = vi.spyOn(service, 'fetch').mockImplementation(async (request) => {
    const answer = await fetch(request);
    await delivery;
    return answer;
  });
  const asking = ask();
  // The request must have gone out before the work starts. Awaiting `asking` here would never end,
  // because its answer waits for `deliver`.
  await waitFor(() => expect(held).toHaveBeenCalled());
  await Promise.resolve();
  // From here on requests are answered directly. Were the spy still in place, the requests of the
  // work would wait for a delivery that comes only after the work.
  held.mockRestore();
  await work();
  deliver();
  await asking;
}

const SYSTEM_NAME = {
  oid: '1.3.6.1.2.1.1.5.0',
  mib_oid: '1.3.6.1.2.1.1',
  value_type: 1,
  name: 'sysName',
  custom_name: 'sysName',
  description: '',
};
const HTTP = { id: 1, name: 'HTTP', description: '', defaultPort: 80 };
const gatewayPlace = () => ({ agentId: SITE, deviceId: gateway().id });
const watchedServices = () =>
  deviceSelectors.selectTcpSensorByDeviceId(store.getState(), gateway().id);

/**
 * Looked up on each call: the table below is built before `beforeEach` has loaded any device.
 */
const gateway = () => devices.data.devices[0] as Device;
const site = () => sites.getCurrentAgent();
/**
 * The store's own record of the site, read beside the one of the service because a write has to
 * last in both.
 */
const stored = () => agentsSelectors.selectById(store.getState(), SITE);
const list = () => store.dispatch(agentsThunks.load());

// A row holds its name, the question, the write, what to read afterwards and the value expected
// there. The first three steps are functions or text, as nobody is signed in yet when the rows are
// built.
it.each<[string, () => Promise<unknown>, () => Promise<unknown>, () => unknown, unknown]>([
  [
    'a device, by the list',
    devices.getDevices,
    () => gateway().setGracePeriod(900),
    () => gateway().grace_period,
    900,
  ],
  [
    'a device, by its record',
    () => gateway().refresh(),
    () => gateway().setProperties({ room: 'Attic' }),
    () => gateway().details?.room,
    'Attic',
  ],
  [
    'a tag',
    devices.loadFavourites,
    () => devices.setTag(gateway().id, 'family', 'category'),
    () => gateway().keyed_tags,
    { category: 'family' },
  ],
  [
    'the SNMP sensors of a device',
    () => devices.fetchDeviceOidSensors(gateway().id),
    () => gateway().createOidSensor(SYSTEM_NAME, 'gateway'),
    () => gateway().sensors?.oid.some(({ name }) => name === SYSTEM_NAME.name),
    true,
  ],
  [
    'the TCP services of a device',
    () => store.dispatch(deviceThunks.loadAllTcpSensorsForDevice(gatewayPlace())),
    () =>
      store.dispatch(
        deviceThunks.addTcpSensorToDevice({ ...gatewayPlace(), service: HTTP, port: 8081 }),
      ),
    () => watchedServices()?.some(({ port }) => port === 8081),
    true,
  ],
  [
    'a setting of a site',
    sites.getAgentSettings,
    () => sites.setDeviceDhcpDiscovery(false),
    () => [site()?.settings?.dhcp_device_discovery, stored()?.settings?.dhcpDeviceDiscovery],
    [false, false],
  ],
  [
    'who looks after a site',
    list,
    () => sites.setAgentRole({ role: 'keeper', user: 'ada@sample.test' }),
    () => [site()?.keeper?.name, stored()?.keeper?.name],
    ['ada@sample.test', 'ada@sample.test'],
  ],
])(
  'keeps what was written about %s, against an older answer',
  async (_, ask, write, read, value) => {
    await askBefore(ask, write);
    expect(read()).toEqual(value);
  },
);

it('takes the rest of an older answer about a site: nobody may ask for it again', async () => {
  const settings = service.records.sites.get(SITE)?.settings as object;
  // Set in the records themselves, so the held answer says true for both fields. The write then
  // turns discovery off: `rtd_scan` must come from the older answer, while discovery must stay
  // false.
  Object.assign(settings, { rtd_scan: true, dhcp_device_discovery: true });
  await askBefore(sites.getAgentSettings, () => sites.setDeviceDhcpDiscovery(false));
  expect(site()?.settings).toMatchObject({ rtd_scan: true, dhcp_device_discovery: false });
});

it('keeps a site and a device that came after the question', async () => {
  const added = { ...service.records.sites.get(SITE), id: 999 } as Site;
  // The held list was answered before site 999 existed and therefore lacks it. The second load,
  // made while the first is held, brings the site in.
  await askBefore(list, async () => {
    service.records.sites.set(999, added);
    await store.dispatch(agentsThunks.load({ textMatch: added.display_name }));
  });
  expect([sites.getAgent(999)?.id, agentsSelectors.selectById(store.getState(), 999)?.id]).toEqual([
    999, 999,
  ]);

  let id = 0;
  await askBefore(devices.getDevices, async () => {
    // Without a created device the fallback keeps `id` at 0 instead of failing on the
    // destructuring.
    ({ id } = (await site()?.createDummyDevice({ name: 'Old hub', type: 3 })) ?? { id });
  });
  expect(devices.getDevice(id)?.name).toBe('Old hub');
});

it('takes in a change by others with the next answer', async () => {
  const { id } = gateway();
  // Puts the device into the store first, so that the last line can check the store as well as the
  // service.
  store.dispatch(deviceActions.loadedOne(createDeviceDtoFromServiceToEntity(gateway())));
  await askBefore(devices.getDevices, () => gateway().setProperties({ user_model: 'B' }));
  // Changed past the client, as somebody else would do it. The next question is asked after the
  // write of 'B', so its answer is the newer one and 'C' wins.
  Object.assign(service.records.devices.of(SITE).get(id) ?? {}, { user_model: 'C' });
  await devices.getDevices();
  expect(gateway().user_model).toBe('C');
  expect(deviceSelectors.selectById(store.getState(), id)?.userModel).toBe('C');
});
