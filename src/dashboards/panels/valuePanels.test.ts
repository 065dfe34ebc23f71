/*
 * Runs the three site questions against a signed-in sample session and checks their answers as
 * well as what they leave in the store. The tests change the shared sample records in place and
 * don't put them back, so a later test sees the changes of those before it.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { IP_CONFLICT_METRIC } from '@/alerts/monitoring/operators';
import { monitoringProfilesSelectors } from '@/domain/alerts/monitoringProfilesSelectors';
import { store } from '@/domain/core/store';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import { signInAs } from '../../../tests/support/sampleSession';
import { siteDhcpRequests } from './siteDhcpRequests';
import { siteIpConflicts } from './siteIpConflicts';
import { siteMeasurements } from './siteMeasurements';

const CLINIC = 107_001;
/**
 * Nothing keeps the controller, so this signal never aborts.
 */
const lifetime = new AbortController().signal;

let records: Awaited<ReturnType<typeof signInAs>>['records'];
beforeAll(async () => {
  ({ records } = await signInAs('owner', { sites: 1, devices: 12 }));
});

it('devices that ask for an address are in the store, with and without one', async () => {
  // The device of the second request becomes the one without an address.
  const silent = records.dhcpRequests.get(CLINIC)[1]?.device_id ?? 0;
  const device = records.devices.of(CLINIC).get(silent) ?? {};
  Object.assign(device, { ip_addresses: [] });
  // Somebody has chosen it while the device had it.
  Object.defineProperty(device, 'main_ip_address', { value: '192.168.9.99' });
  const { deviceIds, requests } = await siteDhcpRequests(CLINIC).ask(lifetime);
  const state = store.getState();
  const without = deviceSelectors.selectDevicesWithoutIpAddressByIds(state, deviceIds);
  // Of the five devices that ask, one is without an address and four have one.
  expect(without.map(({ id }) => id)).toEqual([silent]);
  expect(deviceSelectors.selectDevicesWithIpAddressByIds(state, deviceIds)).toHaveLength(4);
  // The history of a device's rate can be read.
  expect(requests.every(({ variable_id }) => variable_id)).toBe(true);
});

it('measurements are found by their metric, however it is written', async () => {
  const measured = records.siteVariables.get(CLINIC);
  // One of the nine metrics is taken out, so eight keys are expected. Sorting makes the check
  // independent of the order in the answer.
  records.siteVariables.set(
    CLINIC,
    measured.filter(({ metric }) => metric !== 'unloaded-jitter'),
  );
  expect(Object.keys(await siteMeasurements(CLINIC).ask(lifetime)).sort()).toEqual([
    'bufferbloat',
    'loadedJitterDownload',
    'loadedJitterUpload',
    'loadedLatencyDownload',
    'loadedLatencyUpload',
    'loadedPacketLoss',
    'unloadedLatency',
    'unloadedPacketLoss',
  ]);
});

it('a conflict names its devices; the alert on all of them comes along', async () => {
  const status = records.siteVariables.get(CLINIC).find(({ path }) => path.includes('ip-conflict'));
  // `defineProperty` replaces the value even where the property is a getter or read-only, as long
  // as it is configurable; a plain assignment could throw there.
  Object.defineProperty(status, 'value', { value: 'True' });
  const { conflicts, devices } = await siteIpConflicts(CLINIC).ask(lifetime);
  expect(conflicts).toHaveLength(1);
  // Two strings mean exactly two devices, both found in the map: a missing one would give
  // undefined and fail.
  expect(conflicts[0]?.conflicting_devices.map(({ id }) => devices.get(id)?.name)).toEqual([
    expect.any(String),
    expect.any(String),
  ]);
  const watching = monitoringProfilesSelectors.selectByMetric(store.getState(), IP_CONFLICT_METRIC);
  expect(watching).toHaveLength(1);
});

it('an answer without data is a failure, not the news that there are no conflicts', async () => {
  // The previous `fetch` is kept for the other requests. Calling the global one inside the stub
  // would call the stub again, without end.
  const serve = fetch;
  vi.stubGlobal('fetch', (input: string, init?: RequestInit) =>
    input.includes('/ip-conflicts') ? Promise.resolve(new Response()) : serve(input, init),
  );
  // The words come from the error thrown for missing data, which tells this failure from a failed
  // request.
  await expect(siteIpConflicts(CLINIC).ask(lifetime)).rejects.toThrow('no data');
});
