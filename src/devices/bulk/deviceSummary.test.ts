/*
 * Checks what a selection of devices is said to have in common, column by column. Short lists of
 * fields are completed to records, turned into devices by the real factory and summed up, so the
 * cases cover the way from record to label. Session and sites are set up once for all tests,
 * because the devices need a site to belong to. Most cases weigh the same three answers against
 * each other: one shared value, several, or none.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { deviceKinds } from '@/requests/devices/deviceKinds';
import type { AccessPurpose, DeviceRecord } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { fetchAgents } from '@/sites/siteLoading';
import { signInAs } from '../../../tests/support/sampleSession';
import { tellAsTexts } from '../../../tests/support/tellAsTexts';
import { type DeviceSummary, summarizeDevices, toDevices } from './deviceSummary';

type Fields = Partial<DeviceRecord>;

const OWN_SITE = 107_001;
/**
 * Filled in before the first test runs, but after the case tables have been built. It can
 * therefore be read inside a test, while a table would still see 0.
 */
let sharedSite = 0;

/**
 * Ids count up from 1 by position. The given fields are spread last, so a case can replace any
 * default, such as the site or the protocol.
 */
const summarize = (...devices: Fields[]): DeviceSummary =>
  summarizeDevices(
    toDevices(
      devices.map((fields, index) => ({
        id: index + 1,
        agent_id: OWN_SITE,
        name: 'Switch',
        protocol: 'IP',
        ...fields,
      })),
    ),
  );

beforeAll(async () => {
  const { records } = await signInAs('owner', { sites: 20 });
  // The agents have to be loaded first, as the shared site is then looked up among those in the
  // service.
  await fetchAgents();
  const sites = Object.values(inject('agentService').data.agents);
  sharedSite = sites.find(({ access_right }) => access_right?.status === 'GRANTED')?.id ?? 0;
  // Catches the fallback to 0, with which the test about the sites of others would run on a site
  // that doesn't exist.
  expect(records.sites.has(sharedSite)).toBe(true);
});

/**
 * Neither this nor the next is unique, so the label alone separates “nothing anywhere” from “not
 * the same everywhere”.
 */
const NONE = { label: '-', unique: false };
const SEVERAL = { label: 'Several values', unique: false };
const one = (label: string) => ({ label, unique: true });

// An empty text, null and a missing field are one and the same nothing. Once a single device has a
// value, though, the others' lack of it counts as a difference: {} beside HP gives several values,
// not HP.
describe('a plain field', () => {
  it.each([
    ['the same', [{ vendor: 'HP' }, { vendor: 'HP' }], one('HP')],
    ['different in case only', [{ vendor: 'HP' }, { vendor: 'hp' }], SEVERAL],
    ['missing in different ways', [{ vendor: '' }, { vendor: null }, {}], NONE],
    ['missing on one', [{}, { vendor: 'HP' }], SEVERAL],
    ['asked of nobody', [], NONE],
  ] satisfies [string, Fields[], object][])('that is %s', (_, devices, value) => {
    expect(summarize(...devices).vendor).toEqual(value);
  });
});

it('takes a device of which the service tells nothing', () => {
  // The name is put back after the nulls. The second device lacks the same fields instead of
  // having them as null, so both kinds of absence meet in one selection.
  const nothing = Object.fromEntries(Object.keys(deviceKinds).map((name) => [name, null]));
  const { snmpSensors, tcpServices } = summarize({ ...nothing, name: 'Switch' }, {});
  expect([snmpSensors, tcpServices]).toEqual([NONE, NONE]);
});

// The labels and identifiers are empty and therefore alike, so the ids 3 and 4 are what makes two
// types here.
it('tells types apart by what people see', () => {
  const type = (id: number) => ({ type: { id, label: '', identifier: '' } });
  expect(summarize(type(3), type(3)).type).toMatchObject({ unique: true, icon: 'icon-switch' });
  expect(summarize(type(3), type(4)).type).toEqual({
    label: 'Several types',
    unique: false,
    icon: null,
  });
});

// A mixed selection is indeterminate and not ticked. An empty one is neither, and differs from
// “Not important” by its label.
describe('importance', () => {
  const vital: Fields = { importance: 'VITAL' };
  const other: Fields = { importance: 'FLOATING' };
  it.each([
    [[vital, vital], 'Important', true, false],
    [[other, other], 'Not important', false, false],
    [[vital, other], 'Several values', false, true],
    [[], '-', false, false],
  ])('%#', (devices, label, isTicked, isIndeterminate) => {
    expect(summarize(...devices).importance).toMatchObject({ label, isTicked, isIndeterminate });
  });
});

describe('the time until a device counts as offline', () => {
  // 5400 seconds are one hour and a half, hence the label “1 hr 30 min”. The third case repeats
  // this period without the flag, and must not pass as the same setting.
  const custom: Fields = { has_custom_offline: true, grace_period: 5400 };
  const merged: Fields = { protocol: 'CLUSTER' };
  it.each([
    ['alike', [custom, custom], one('1 hr 30 min')],
    ['different', [custom, { ...custom, grace_period: 600 }], SEVERAL],
    ['its own on one device', [custom, { grace_period: 5400 }], SEVERAL],
    ['unknown to a merged device', [custom, merged], { ...NONE, disabled: true }],
    ['there again without the merged device', [custom], one('1 hr 30 min')],
  ])('is %s', (_, devices, value) => {
    expect(summarize(...devices).statusSettings).toMatchObject(value);
  });
});

describe('shared alerts', () => {
  // The ids 901 and 902 stand for “Site down” and “Important device”. The label names them in this
  // order even when the first device has them the other way round.
  const alerts = (...event_profile_ids: number[]): Fields => ({ event_profile_ids });
  const both = one('Site down, Important device');
  it.each([
    ['the same in another order', [alerts(902, 901), alerts(901, 902)], both],
    ['partly different', [alerts(901, 902), alerts(901, 903)], SEVERAL],
    ['on one device only', [alerts(901), alerts()], SEVERAL],
    ['on none', [alerts(), alerts()], NONE],
  ])('that are %s', (_, devices, value) => {
    const { sharedAlerts } = summarize(...devices);
    expect(sharedAlerts).toMatchObject(value);
    // Compares by identity, which works because the table passes the NONE constant itself. Alerts
    // that the devices don't share still count as active.
    expect(sharedAlerts.hasActive).toBe(value !== NONE);
  });

  // The first device has an alert and lies on the own site, yet the second one's site disables the
  // column for both and empties the active list.
  it('are not for devices on the sites of others', () => {
    const { sharedAlerts } = summarize(alerts(901), { agent_id: sharedSite });
    expect(sharedAlerts).toMatchObject({ disabled: true, unique: false, active: [] });
  });
});

describe('what is watched', () => {
  // Sensors are compared regardless of their order: A, B and B, A are alike. TCP ports further
  // down are not, so 22, 80 and 80, 22 count as configured differently.
  const sensors = (...oids: string[]): Fields => ({ oid_sensors: oids.map((oid) => ({ oid })) });
  const ports = (...list: number[]): Fields => ({
    tcp_services: list.map((port) => ({ port, service_id: 1 })),
  });
  // Both answers are for selections in which each device has something configured. As soon as one
  // has nothing beside others that do, the answer is “Several values”.
  const ALIKE = one('Configured alike');
  const DIFFERENT = { label: 'Configured differently', unique: false };

  it.each([
    ['on one device', [sensors('A')], one('Configured')],
    ['nowhere', [sensors(), sensors()], NONE],
    ['alike', [sensors('A', 'B'), sensors('B', 'A')], ALIKE],
    ['differently', [sensors('A', 'B'), sensors('A')], DIFFERENT],
    ['on some devices', [sensors('A', 'B'), sensors()], SEVERAL],
  ])('over SNMP %s', (_, devices, value) => {
    expect(summarize(...devices).snmpSensors).toEqual(value);
  });

  it.each([
    ['alike', [ports(22, 80), ports(22, 80)], ALIKE],
    ['in another order', [ports(22, 80), ports(80, 22)], DIFFERENT],
    ['on the first device only', [ports(22), ports(), ports(80)], SEVERAL],
    ['alike on no device', [ports(), ports()], NONE],
  ])('on TCP ports %s', (_, devices, value) => {
    expect(summarize(...devices).tcpServices).toEqual(value);
  });
});

// Null and undefined both mean that no alert is set. An alert with another id is not taken for
// “Off”: 8 beside null gives several values.
it.each([
  ['all', [{ id: 1 }, { id: 1 }], 'On'],
  ['none', [null, undefined], 'Off'],
  ['some', [{ id: 1 }, null], 'Several values'],
  ['others', [{ id: 8 }, null], 'Several values'],
])('says whether the standard alert watches the devices: %s', (_, alerts, label) => {
  const devices = alerts.map((personal_alert) => ({ personal_alert }));
  expect(summarize(...devices).standardAlert).toMatchObject({ label });
});

it('knows the standard alert by its id, also where that comes as a text', async () => {
  // From here on the ids in these answers are texts, so a plain comparison of “1” with the number
  // 1 would miss the standard alert.
  tellAsTexts('/graphql', 'id');
  // Asks for a record rather than building one, since an answer is what carries ids as texts.
  const { data } = await graphqlHandler.getDevicesInformation(20_002);
  expect(summarizeDevices(toDevices(data.devices.data)).standardAlert.label).toBe('On');
});

it('compares the SNMP communities without ever telling them', () => {
  const snmp = (snmp_read_community: string, snmp_write_community: string | null): Fields => ({
    snmp_authentication: { snmp_read_community, snmp_write_community },
  });
  // The read communities are equal and the write communities differ, so one call covers both the
  // masked value and the label for several.
  const summary = summarize(snmp('hush', 'secret'), snmp('hush', 'other'));
  expect(summary.snmp_communities).toEqual({ read: one('••••••••'), read_write: SEVERAL });
  // Searches the whole summary, so a community that slipped into some other column would be found
  // as well.
  expect(JSON.stringify(summary)).not.toMatch(/hush|secret|other/);
  // An empty community is none at all and must not be masked, as dots would suggest that one is
  // set.
  expect(summarize(snmp('', null)).snmp_communities).toEqual({ read: NONE, read_write: NONE });
});

it.each([
  ['alike', ['V2', 'a'], ['V2', 'a'], 'V2', 'Same Values'],
  ['of one version', ['V2', 'a'], ['V2', 'b'], 'V2', 'Several values'],
  ['of two versions', ['V1', 'a'], ['V3_AUTH_PRIV', 'b'], 'Multiple Versions', undefined],
])('tells SNMP credentials that are %s', (_, one, other, version, credentials) => {
  // Letters serve as fingerprints, and they decide whether credentials count as the same. No
  // communities are needed for that.
  const devices = [one, other].map(([version, fingerprint]) => ({
    snmp_authentication: { version, fingerprint },
  }));
  const summary = summarize(...devices);
  expect([summary.snmpVersion.label, summary.snmpCredentials?.label]).toEqual([
    version,
    credentials,
  ]);
});

it('offers a password only for what all devices have', () => {
  const keys = (...purposes: AccessPurpose[]): Fields => ({
    device_access_keys: purposes.map((purpose) => ({
      purpose,
      protocol: 'SSH',
      authentication_status: 'AUTHENTICATED',
    })),
  });
  // Has two purposes, of which the next device shares one. What is offered is the overlap,
  // “os-management”, not the sum.
  const both = keys('DEVICE_MANAGEMENT', 'OS_MANAGEMENT');
  expect(summarize(both, keys('OS_MANAGEMENT')).accessKeys).toMatchObject({
    label: 'Unlocked',
    purposes: ['os-management'],
  });
  // Nothing in common leaves no password to offer, and the column is disabled although the first
  // device has keys.
  expect(summarize(both, keys()).accessKeys).toMatchObject({ ...SEVERAL, disabled: true });
  // Having a purpose in common is not enough: this one is on both devices and still isn't offered.
  const scripts = keys('CUSTOM_DRIVER_MANAGEMENT');
  expect(summarize(scripts, scripts).accessKeys.purposes).toEqual([]);
});
