/*
 * Runs the functions that follow an edit of devices against the sample service and the real device
 * services. Each test signs in afresh, so records changed in one don't reach the next. The tests
 * cover changes shown at once, changes that must be read from the service, answers that arrive
 * late, and the end of a selection.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SampleService } from '../../../sample-service/service';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { signInAs } from '../../../tests/support/sampleSession';
import { onDevicesMerged, onDevicesUpdate } from './deviceEdits';

const SITE = 107_001;
const PRINTER = { id: 7, label: 'Printer', identifier: 'PRINTER' };
const { data, getDevice } = inject('deviceService');
let service: SampleService;

// The order matters: the session comes first, then the list of agents, then the resources of the
// site, which fill the devices that the tests pick from.
beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 20 });
  await inject('agentService').getAvailableAgents();
  await inject('agentService').loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
});
afterEach(() => inject('userService').logout());

const firstTwo = () => data.devices.slice(0, 2).map(({ id }) => id);
const shown = (ids: number[], field: 'enriched_name' | 'enriched_vendor' | 'computed_location') =>
  ids.map((id) => getDevice(id)?.[field]);

it('shows an accepted change on all selected devices; an emptied field falls back', async () => {
  const ids = firstTwo();
  const makers = shown(ids, 'enriched_vendor');
  await onDevicesUpdate(ids, { vendor: 'Acme', details: { room: 'Cellar' } }, { getDevice });
  // The change gives the maker as a plain text, while the device shows it as an object with a
  // name.
  expect(shown(ids, 'enriched_vendor')).toEqual([{ name: 'Acme' }, { name: 'Acme' }]);
  expect(getDevice(ids[0] ?? 0)?.details?.room).toBe('Cellar');
  // An empty text counts as a reset, so nothing is written ahead and the devices are read from the
  // service.
  await onDevicesUpdate(ids, { vendor: '' }, { getDevice });
  expect(shown(ids, 'enriched_vendor')).toEqual(makers);

  // What a device is called without a name of its own only the service knows.
  for (const id of ids)
    Object.assign(service.records.devices.of(SITE).get(id) ?? {}, { name: `host-${id}` });
  await onDevicesUpdate(ids, { name: '' }, { getDevice });
  expect(shown(ids, 'enriched_name')).toEqual(ids.map((id) => `host-${id}`));
});

it('leaves a device of another site the name that it was given before the answer about its new type', async () => {
  const [id = 0] = firstTwo();
  const found = await graphqlHandler.getDevicesInformation([id]);
  const [record] = found.data.devices.data as [DeviceRecord];
  // A second object for the same id. Because it is not the one that the device service holds, the
  // change is applied to it through its list, as for a device of another site.
  const device = inject('deviceFactory').createDevice(record);
  const onNews = vi.fn();
  const list = { getDevice: () => device, onNews };
  const answer = holdAnswers('/graphql', 1);
  // Not awaited: the type is shown at once, then the reading that a new type calls for hangs on
  // the held answer.
  const change = onDevicesUpdate([id], { type: PRINTER }, list);
  // A name that isn't empty needs no reading, so this finishes while the first change still waits.
  await onDevicesUpdate([id], { name: 'Attic' }, list);
  await answer();
  await change;
  expect(device.enriched_name).toBe('Attic');
  // One call for the type, one for the name and one for the late answer.
  expect(onNews).toHaveBeenCalledTimes(3);
  // The late answer was asked for before the name was written, so its name is dropped from the
  // news.
  expect(onNews.mock.lastCall?.[0][0]).not.toHaveProperty('name');
});

it('reads the devices anew after a merge, and nothing stays selected', async () => {
  const ids = firstTwo();
  // Kept from before the reading, since the marks are cleared on these very objects.
  const before = ids.map(getDevice);
  const { favourites } = data;
  for (const device of before) if (device) device.selected = true;
  // Left running so that the loader can be seen while the devices are read.
  const merged = onDevicesMerged(ids, getDevice);
  const { loader } = inject('globalLoaderService');
  expect(loader).toMatchObject({ display: true, message: 'Merging the devices' });
  await merged;
  expect(loader.display).toBe(false);
  // Only what follows a merge runs here; the service itself has merged nothing, so all 20 come
  // back.
  expect(data.devices).toHaveLength(20);
  expect(favourites).not.toHaveLength(0);
  expect(data.favourites).toEqual(favourites);
  expect(before.some((device) => device?.selected)).toBe(false);
});

it('tells who keeps the alerts of devices that they got or lost one of their own', async () => {
  const told = vi.spyOn(inject('alertService'), 'updateServiceData');
  const [first = 0, second = 0] = firstTwo();
  await onDevicesUpdate([first, second], { personal_alert: { id: 9 } }, { getDevice });
  // Null means that the alert was taken away; an undefined one would tell nobody.
  await onDevicesUpdate([first], { personal_alert: null }, { getDevice });
  expect(told.mock.calls).toEqual([
    [first, 9, 0],
    [second, 9, 0],
    [first, undefined, 1],
  ]);
});
