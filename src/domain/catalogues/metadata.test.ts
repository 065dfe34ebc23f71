/*
 * Tests the catalogue services against one sample service, with a single sign-in for the whole
 * file. What a test loads therefore stays for those after it, and the order counts: the alert
 * options must not be loaded before the test that expects their names to be unknown, and the last
 * test logs out.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { groupTypes } from './groupTypes';
import { createUserTypeService } from './userTypeService';

let service: SampleService;
beforeAll(async () => {
  service = await signInAs('owner');
});

it('groups device types, the most wanted groups first', () => {
  const type = (label: string, id: number, name: string) => ({
    label,
    identifier: label,
    vital: false,
    group: { id, name },
  });
  const groups = groupTypes([
    type('server', 1, 'server'),
    type('tv', 2, 'audio-video'),
    type('desktop', 3, 'home-office'),
    type('robot', 4, 'automation'),
    type('speaker', 2, 'audio-video'),
    { label: 'generic', identifier: 'generic', vital: false },
  ]);
  // 'automation' has no place of its own and sorts by its name, which falls between the places 'a'
  // and 'b'. The generic type has no group and is left out, and the two types of group 2 keep
  // their order.
  expect(groups.map(({ name, types }) => [name, types.map(({ label }) => label)])).toEqual([
    ['audio-video', ['tv', 'speaker']],
    ['automation', ['robot']],
    ['home-office', ['desktop']],
    ['server', ['server']],
  ]);
});

describe('the types that a user can give a device', () => {
  it('are there at the next start, before the service answers', async () => {
    await inject('userTypeService').getUserTypes();
    // A second instance stands for the next start. It is never asked to load, so the types it has
    // must come from what the first one left behind.
    const { data, getUserTypeInfo, getUserTypeByLabel } = createUserTypeService();
    expect(data.user_types_array.length).toBeGreaterThan(30);
    expect(getUserTypeInfo(50)).toMatchObject({ id: 50, identifier: 'camera' });
    expect(getUserTypeByLabel('Camera')?.id).toBe(50);
    expect(getUserTypeByLabel('camera')).toBeNull();
  });

  it('are generic where the catalogue has none', () => {
    const { getUserTypeInfo } = inject('userTypeService');
    const generic = { label: 'Generic', vital: false, identifier: 'generic' };
    // Alters the object that was handed out, to show that the next caller still gets an unchanged
    // generic type.
    Object.assign(getUserTypeInfo(999), { label: 'Changed' });
    expect(getUserTypeInfo(999)).toEqual(generic);
    expect(getUserTypeInfo(undefined)).toEqual(generic);
  });

  it('tell which are used most, asked once', async () => {
    const { getMostUsedUserTypes } = inject('userTypeService');
    const types = await getMostUsedUserTypes();
    expect(types.map(({ id }) => id)).toEqual([2, 3, 5, 20, 21, 22, 30, 50]);
    // A second request would meet this failure and reject; getting the same types again shows that
    // none was sent.
    service.records.failures.push({ path: '/most-used', status: 500, times: 1 });
    expect(await getMostUsedUserTypes()).toEqual(types);
  });
});

it('knows what devices are to the service and what can be done with them', async () => {
  const types = inject('internalTypeService');
  await types.getInternalTypes();
  expect([types.isNetworkSwitchPoeType(12), types.isNetworkSwitchPoeType(11)]).toEqual([
    true,
    false,
  ]);
  // Type 83 stands in two entries of the table, as a controller and as a zone director.
  expect(types.isWifiAccessPointController(83)).toBe(true);
  expect(types.getDeviceCapabilities(10)).toEqual({ cycle: true });
  // An id that neither the table nor the catalogue knows gives plain negative answers instead of
  // an error.
  expect([types.isSmartPlugType(999), types.getDeviceCapabilities(999)]).toEqual([false, {}]);
});

it('names what raises alerts and how they are told, once that is known', async () => {
  const options = inject('alertOptionService');
  // False here means that nothing has been loaded yet; further down, with the options there, it
  // means that the id 99 is unknown.
  expect(options.getAlertActionName(1)).toBe(false);
  await options.getAlertOptions();
  expect([options.getAlertActionName(1), options.getAlertEventName(6)]).toEqual([
    'E-mail',
    'Configuration changed',
  ]);
  expect(options.getAlertEventName(99)).toBe(false);
});

it('asks for the countries again after a failure', async () => {
  // The sign-in has asked for them already.
  await inject('userService').logout();
  // The logout has to come first: within the same session the countries already fetched would be
  // given back, and this failure would never be met.
  service.records.failures.push({ path: '/country', status: 500, times: 1 });
  const { getCountries } = inject('countryService');
  await expect(getCountries()).rejects.toMatchObject({ status: 500 });
  // The failure counts for one request, and a rejected answer is not kept, so this call asks again
  // and succeeds.
  const { countries } = await getCountries();
  expect(countries).toContainEqual(expect.objectContaining({ iso_code: 'DE', region: 'eu' }));
});
