/*
 * Pins down which troubles troublesOf finds and in which order, using plain objects only. The
 * table varies the device and its connections while the surroundings stay calm. The tests after it
 * each raise one flag of the surroundings and show how that changes the result.
 */
import { expect, it } from 'vitest';
import type { Connection } from '../connections/deviceConnections';
import { troublesOf } from './deviceTroubles';

const online = { isDummy: false, isProxy: false, isOnline: true, ip_addresses: ['10.0.0.2'] };
const offline = { ...online, isOnline: false };
const host = { id: 7, agent_id: 1, isDummy: false, name: 'Core switch', isDown: false };
const calm = { connections: [], isSiteUnknown: false, isRestarting: false, isAvDevice: false };
/**
 * A port that is on, at a host that is up. It gives no reason for an outage: an offline device
 * with just this port is merely DOWN.
 */
const port: Connection = { kind: 'network', host, port: 'Port 7', isPoe: true, isOn: true };

// The kinds are compared in order, so DOWN has to come before its reason. Two rows expect silence
// in spite of a finding: a device entered by hand is offline, and a proxy lacks its main address.
it.each<[string, Partial<Parameters<typeof troublesOf>[0]>, Connection[], string[]]>([
  ['is fine', online, [port], []],
  ['was entered by hand', { ...offline, isDummy: true }, [port], []],
  [
    'went down with its switch',
    offline,
    [{ ...port, host: { ...host, isDown: true } }],
    ['DOWN', 'HOST_DOWN'],
  ],
  [
    'went down with its socket',
    offline,
    [port, { ...port, kind: 'power', isPoe: false, isOn: false }],
    ['DOWN', 'NO_POWER'],
  ],
  ['hangs', offline, [{ ...port, consumption: 4.2 }], ['DOWN', 'STILL_POWERED']],
  ['went away on its own', offline, [port], ['DOWN']],
  [
    'has lost its main address',
    { ...online, main_ip_address: '10.0.0.9' },
    [],
    ['NO_MAIN_ADDRESS'],
  ],
  [
    'is spoken for by another one',
    { ...online, isProxy: true, main_ip_address: '10.0.0.9', ip_addresses: [] },
    [],
    [],
  ],
  ['has its main address', { ...online, main_ip_address: '10.0.0.2' }, [], []],
  ['can not be read', { ...online, details: { last_error: 'TIMEOUT' } }, [], ['ERROR']],
])('a device that %s', (_what, device, connections, kinds) => {
  const around = { ...calm, connections };
  // Each row is laid over the online device and names only what differs; the rows built on offline
  // set isOnline back to false.
  expect(troublesOf({ ...online, ...device }, around).map(({ kind }) => kind)).toEqual(kinds);
});

it('says nothing about the devices of a site that nobody can reach', () => {
  const around = { ...calm, connections: [port], isSiteUnknown: true };
  // The device is offline as well, yet DOWN is missing: the trouble of the site takes the place of
  // its own.
  expect(troublesOf(offline, around)).toEqual([{ kind: 'SITE_OFFLINE' }]);
});

it('tells of a device that was restarted from here only that', () => {
  // With this consumption an offline device would be DOWN and STILL_POWERED, as in the table
  // above. The restart replaces both.
  const around = { ...calm, connections: [{ ...port, consumption: 4.2 }], isRestarting: true };
  expect(troublesOf(offline, around)).toEqual([{ kind: 'RESTARTING' }]);
  // One that may be silent for long still counts as online.
  expect(troublesOf(online, around)).toEqual([{ kind: 'RESTARTING' }]);
});

it('tells that a controller of audio and video has stopped reporting only while it is online', () => {
  const details = { port_detection_failed: true };
  const around = { ...calm, isAvDevice: true };
  expect(troublesOf({ ...online, details }, around)).toEqual([{ kind: 'NOT_REFRESHED' }]);
  // Offline, the same details count as an ERROR after DOWN. Only the kinds are matched, since a
  // trouble can carry more, such as the since of DOWN, but the number of troubles must still
  // agree.
  expect(troublesOf({ ...offline, details }, around)).toMatchObject([
    { kind: 'DOWN' },
    { kind: 'ERROR' },
  ]);
});
