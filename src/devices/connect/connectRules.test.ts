/*
 * Checks the rules behind remote connections without drawing anything: which saved sessions are
 * kept or forgotten, how ports are chosen and capped, how traffic is rounded, and which links are
 * accepted. The session tests work on the real localStorage, which is emptied after each test so
 * that none sees the entries of another.
 */
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import '../../../tests/support/allServices';
import { usageOf } from './connectionsQuestion';
import { cappedPort, isPossiblePort, portFor } from './portChoice';
import { relayPage, tunnelAddress } from './relayAddress';
import { clearSavedSessions, presentSecond, savedSession, saveSession } from './savedSessions';

afterEach(() => localStorage.clear());

it('forgets what was opened on one device, whatever the edition, and nothing else', () => {
  const device = { id: 3, agent_id: 7, ip_addresses: ['abc'] };
  const [web, picture] = [
    { service: 'https', port: 443 },
    { service: 'onvif', port: '' as const },
  ];
  saveSession(device, web, { url: 'https://relay/1' });
  expect(inject('$localStorage').getObject('tarvex.agent7.device3.ip96354.c2ehttps443')).toEqual({
    url: 'https://relay/1',
  });
  // Near misses: device30 begins with the same text as device3, and the device without addresses
  // differs only in the ip part of its key.
  const others = [
    { ...device, id: 30 },
    { ...device, ip_addresses: [] },
  ];
  for (const other of others) saveSession(other, web, { url: 'https://relay/2' });
  saveSession(device, picture, { url: 'https://relay/3' });
  // Written by hand to get a key with a prefix in front. Clearing the device has to remove it too,
  // so it is absent from the keys at the end.
  localStorage.setItem('cobalt.tarvex.agent7.device3.ip96354.c2essh22', '{}');

  // With a service, only the session of that service goes; the web session is still there two
  // lines on.
  clearSavedSessions(device, picture);
  expect(savedSession(device, picture)).toEqual({});
  expect(savedSession(device, web).url).toBe('https://relay/1');
  clearSavedSessions(device);
  expect(Object.keys(localStorage).sort()).toEqual([
    'tarvex.agent7.device3.ip0.c2ehttps443',
    'tarvex.agent7.device30.ip96354.c2ehttps443',
  ]);
});

it('keeps no links that have ended, but tunnels, which stay until they are closed', () => {
  const device = { id: 3, agent_id: 7, ip_addresses: [] };
  const open = (port: number, timeout?: number) =>
    saveSession(device, { service: 'tcp', port }, { url: `relay:${port}`, timeout });
  // Ended a second ago, so it is gone at the end, while the port with 600 seconds left stays.
  // Ports 2 and 4 have no timeout, as tunnels do.
  open(1, presentSecond() - 1);
  open(2);
  open(3, presentSecond() + 600);
  open(4);
  expect(Object.values(localStorage).map((text) => JSON.parse(text).url)).toEqual([
    'relay:2',
    'relay:3',
    'relay:4',
  ]);
});

// The usual port of another protocol gives way, as 3389 does to 22 for ssh, but a port of one's
// own such as 8080 stays.
it.each([
  ['rdp', '', '3389'],
  ['ssh', '3389', '22'],
  ['http', '22', ''],
  ['telnet', '8080', '8080'],
  ['https', '8080', '8080'],
])('%s instead of another protocol turns port "%s" into "%s"', (protocol, port, next) => {
  expect(portFor(protocol, port)).toBe(next);
});

it('takes a port that is too high for the last one', () => {
  // Zero, a leading zero, a letter and six digits are refused. 70000 passes, because it is capped
  // afterwards.
  expect(['0', '080', '8o', '123456'].some(isPossiblePort)).toBe(false);
  expect(isPossiblePort('70000')).toBe(true);
  expect([cappedPort('70000'), cappedPort('65535')]).toEqual(['65535', '65535']);
});

// Percentages are rounded up, so 99.01 already counts as exceeded. The row with 7 guards the order
// of the arithmetic: 7 / 100 * 100 gives 7.000000000000001, which would round up to 8. Without a
// limit, any use counts as 100.
it.each([
  [99.01, 100, 100, true],
  [99, 100, 99, false],
  [7, 100, 7, false],
  [5, 0, 100, true],
  [0, 0, 0, false],
])('%d of %d GB is %d %%', (current, limit, percentage, isExceeded) => {
  const usage = usageOf({ current: current * 1e9, limit: limit * 1e9 });
  expect(usage).toEqual({ percentage, isExceeded, limit });
});

it('leads only to pages of the web, and gives only real addresses', () => {
  expect(relayPage('https://relay.example/1')).toBe('https://relay.example/1');
  for (const link of ['javascript:alert(1)', 'data:text/html,x', 'mailto:a@b.c', '', undefined]) {
    expect(relayPage(link)).toBeFalsy();
  }
  expect(tunnelAddress('tcp://relay4.example.test:41872')).toBe('relay4.example.test:41872');
  // Markup in the host, a port above 65535, a missing port and an empty link all give undefined.
  for (const link of ['tcp://<b>x</b>:1', 'tcp://relay.example.test:99999', 'tcp://relay', '']) {
    expect(tunnelAddress(link)).toBeUndefined();
  }
});
