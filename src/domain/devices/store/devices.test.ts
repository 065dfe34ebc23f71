/*
 * Exercises the device store through its thunks, actions and selectors, with the sample service
 * answering. Every test signs in anew and works mostly on the first device of one site. Covered
 * are the renaming of filters, the copying of live devices, list rows, serial numbers, watched TCP
 * services and sensor counts. Where a write is tested, the store is checked after the service has
 * answered, including once after a failure.
 */
import { waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import type { SampleService } from '../../../../sample-service/service';
import { signInAs } from '../../../../tests/support/sampleSession';
import { tellAsTexts } from '../../../../tests/support/tellAsTexts';
import { store } from '../../core/store';
import { selectTcpService } from '../../organizations/tableSelectors';
import { buildLoadDevicesQueryFilters } from '../facts/loadDevicesFilters';
import { sensorsCounted } from '../sensors/sensorsConsumption';
import { deviceSelectors } from './deviceSelectors';
import { createDeviceDtoFromServiceToEntity } from './deviceState';
import { deviceActions } from './devicesSlice';
import { deviceThunks } from './deviceThunks';

const SITE = 107_001;
let service: SampleService;
let id: number;

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 3 });
  // The first device in the sample records; the tests below rely on it being the gateway, with its
  // name, its icon and two watched services.
  id = [...service.records.devices.of(SITE).keys()][0] as number;
});
afterEach(() => inject('userService').logout());

/**
 * Reads the store afresh at each call, so the same selector can be compared before and after an
 * action.
 */
const select = <Fact>(selector: (state: ReturnType<typeof store.getState>, id: number) => Fact) =>
  selector(store.getState(), id);

it('renames the filters of the screens and leaves out what the service does not know', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const filters = { deviceIds: [1, 2], type: 5, deviceStatus: 'ONLINE', colour: 'red' };
  expect(buildLoadDevicesQueryFilters(filters)).toEqual({
    device_ids: [1, 2],
    user_type: 5,
    status: 'ONLINE',
  });
  // Exactly one warning also proves that the three known filters pass without any.
  expect(warn).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('colour is not mapped'));
});

describe('the copy of a live device', () => {
  // The second interface has no addresses, which must give an empty list of halves and not an
  // error.
  const device = () =>
    inject('deviceFactory').createDevice({
      id: 7,
      agent_id: SITE,
      name: 'Server',
      protocol: 'IP',
      ip_addresses: ['192.168.1.20'],
      details: { room: 'Cellar' },
      interfaces: [
        { id: 1, hwAddress: 'CS:TM:01', ipAddresses: ['10.0.0.1', '10.0.0.2'] },
        { id: 2, hwAddress: 'cs:' },
      ],
    } satisfies DeviceRecord);

  it('holds both halves of every address, and which interface lies in another network', () => {
    const { ipBlocks, interfaces } = createDeviceDtoFromServiceToEntity(device());
    expect(ipBlocks).toMatchObject({ first2: '192.168', last2: '1.20' });
    const halves = [
      { first2: '10.0', last2: '0.1' },
      { first2: '10.0', last2: '0.2' },
    ];
    expect(interfaces).toMatchObject([
      { ipsBlocks: halves, fromSubnet: true },
      { ipsBlocks: [], fromSubnet: false },
    ]);
  });

  // The details are an inner object, so a shallow copy would share them. The store would then
  // freeze the live device's own record or follow its change to 'Attic'.
  it('leaves the live device free to change', () => {
    const live = device();
    store.dispatch(deviceActions.loadedOne(createDeviceDtoFromServiceToEntity(live)));
    live.updateDeviceWith({ details: { room: 'Attic' } });
    expect(live.details?.room).toBe('Attic');
    expect(deviceSelectors.selectDetailsById(store.getState(), 7)?.room).toBe('Cellar');
  });
});

it('loads the devices of a list with picture and address', async () => {
  // The aliases give the fields the names that the store uses; the selectors wouldn't find
  // `ip_addresses`.
  const query = (filters: object) => ({
    query: `query rows($filters: DeviceFilters) { devices(filters: $filters) { data {
      id name vendor ipAddresses: ip_addresses mainIpAddress: main_ip_address
      type { id internalId: internal_id userType: user_type label }
    } } }`,
    variables: { filters },
  });
  await store.dispatch(deviceThunks.loadDevices({ filters: { deviceIds: [id] }, query }));
  const { ip_addresses } = service.records.devices.of(SITE).get(id) as { ip_addresses: string[] };
  expect(select(deviceSelectors.selectById)).toMatchObject({ name: 'Main Gateway' });
  expect(select(deviceSelectors.selectIconByDeviceId)).toBe('icon-router');
  expect(select(deviceSelectors.selectIpAddressByDeviceId)).toBe(ip_addresses[0]);
  // The store has no device 99, so it is dropped without leaving a hole in the list.
  const withAddress = deviceSelectors.selectDevicesWithIpAddressByIds(store.getState(), [id, 99]);
  expect(withAddress.map((device) => device.id)).toEqual([id]);
});

it('knows no serial number until one is set, and then also that there is none', async () => {
  const { updateDeviceSerialNumber } = deviceThunks;
  const set = (serial: string | null) =>
    store.dispatch(updateDeviceSerialNumber({ agentId: SITE, deviceId: id, serial }));
  expect(select(deviceSelectors.selectSerialNumberById)).toBeUndefined();
  await set('SN-1');
  expect(select(deviceSelectors.selectSerialNumberById)).toBe('SN-1');
  // One PUT fails. The store must go on showing 'SN-1', because the number is changed only after
  // the service has accepted it.
  service.records.failures.push({ method: 'PUT', status: 500, times: 1 });
  await expect(set(null)).rejects.toMatchObject({ status: 500 });
  expect(select(deviceSelectors.selectSerialNumberById)).toBe('SN-1');
  await set(null);
  // Null means known to have none, unlike the undefined at the start, when nothing had been set.
  expect(select(deviceSelectors.selectSerialNumberById)).toBeNull();
});

it('reads, alerts on and removes the watched services of a device', async () => {
  // Names are merged in while the sensors are read. Reading before the catalogue is in the store
  // would give empty names, and the check for 'SSH' would fail.
  await waitFor(() => expect(selectTcpService(store.getState())).not.toEqual([]));
  const place = { agentId: SITE, deviceId: id };
  const sensors = () => select(deviceSelectors.selectTcpSensorByDeviceId) ?? [];
  const read = () => store.dispatch(deviceThunks.loadAllTcpSensorsForDevice(place));
  // Kept so that the usual fetch can be put back after the single read whose service ids are
  // texts.
  const ask = globalThis.fetch;

  // Ids may come as texts.
  tellAsTexts('/tcp-service', 'service_id');
  await read();
  vi.stubGlobal('fetch', ask);
  // The order matters: the first sensor gets its alerts changed, the second is removed.
  const [ssh, http] = sensors();
  if (!ssh || !http) throw new Error('The gateway has no watched services');
  expect(ssh).toMatchObject({ name: 'SSH', port: 22, sensorId: ssh.id, deviceId: id });
  expect(ssh.alert).toEqual({ email: true, mobile: false });

  const alert = { ...place, sensor: ssh };
  await store.dispatch(deviceThunks.addAlertToTcpSensor({ ...alert, contactType: 'mobile' }));
  await store.dispatch(deviceThunks.removeAlertFromTcpSensor({ ...alert, contactType: 'email' }));
  await store.dispatch(deviceThunks.removeTcpSensorFromDevice({ ...place, sensorId: http.id }));
  // Starting from email on and mobile off, one alert is added and the other removed, so both flags
  // flip.
  const expected = [{ ...ssh, alert: { email: false, mobile: true } }];
  expect(sensors()).toEqual(expected);
  // The first comparison shows what the reducers made of the writes; after this read the service
  // itself must report the same.
  await read();
  expect(sensors()).toEqual(expected);
});

it('takes the sensors in use from the count of the site', () => {
  const sensorsUsage = { tcp: 2, snmp: 1, total: 3 };
  const counts = { id: SITE, sensorsCount: 3, tcpCount: 2, snmpCount: 1 };
  store.dispatch(sensorsCounted({ ...counts, devices: [{ id, sensorsUsage }] }));
  expect(select(deviceSelectors.selectTcpConsumptionById)).toBe(2);
  expect(select(deviceSelectors.selectSnmpConsumptionById)).toBe(1);

  // Once the last one is deleted, the count may leave the device out.
  const live = inject('deviceFactory').createDevice({
    id,
    agent_id: SITE,
    name: 'Server',
    protocol: 'IP',
  });
  // The next count clears usage only for devices that the store holds under that site, so this one
  // has to be loaded first.
  store.dispatch(deviceActions.loadedOne(createDeviceDtoFromServiceToEntity(live)));
  store.dispatch(sensorsCounted({ ...counts, devices: [] }));
  expect(select(deviceSelectors.selectSensorsUsageById)).toBeUndefined();
});
