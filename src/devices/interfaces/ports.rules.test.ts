/*
 * Pins down the rules by which raw port data becomes a state, a power reading and an order. The
 * functions under test are pure, so each case is plain input with its expected result and needs no
 * services. Small builders fill in the fields that a case does not care about.
 */
import { expect, it } from 'vitest';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import type { Outlet } from '@/domain/devices/outlets/outlets';
import { byStackMember, isCounted, sortInterfaces } from './portOrder';
import { operationOf, poeOf } from './portState';

const told = (admin_status: 'up' | 'down', operational_status: string) => ({
  interface: { if_index: 1, port_number: '1', admin_status, operational_status },
});

// The order of the checks matters: a locked port stays locked despite a fresh link, while a fresh
// link outweighs a status of down. A status other than "up", such as "lowerLayerDown", counts as
// down, and without interface data there is no answer even if the link is fresh.
it.each<[DevicePort, ReturnType<typeof operationOf>]>([
  [{ ...told('down', 'up'), link_is_fresh: true }, 'admin-down'],
  [told('up', 'up'), 'operation-up'],
  [{ ...told('up', 'down'), link_is_fresh: true }, 'operation-up'],
  [told('up', 'lowerLayerDown'), 'operation-down'],
  [{ link_is_fresh: true }, undefined],
])('a port that tells %o is %s', (port, operation) => expect(operationOf(port)).toBe(operation));

const poe = (isOn: boolean, power_consumption?: number): Outlet => ({
  id: '1',
  type: 'POE',
  isOn,
  details: { power_consumption },
});

// 15,500 milliwatts are 15.5 watts, rounded to 16; the share is taken from the rounded figure, 100
// × 16 / 370 = 4.3, so 4. A draw of 400 rounds to 0 watts but still counts as drawing, and without
// a maximum the percentage is left out.
it.each<[string, Outlet | undefined, number | undefined, ReturnType<typeof poeOf>]>([
  ['draws', poe(true, 15_500), 370_000, { state: 'poe-on', watts: 16, percentage: 4 }],
  ['draws of nobody knows how much', poe(true, 400), undefined, { state: 'poe-on', watts: 0 }],
  ['draws nothing', poe(true, 0), 370_000, { state: 'poe-on-no-consumption' }],
  ['is switched off', poe(false, 15_500), 370_000, { state: 'poe-off' }],
  ['has no power', { id: '1', type: 'ETHERNET' }, 370_000, { state: 'no-poe' }],
  ['is no outlet', undefined, 370_000, { state: 'no-poe' }],
])('tells the power of a port that %s', (_, outlet, maxPower, power) =>
  expect(poeOf(outlet, maxPower)).toEqual(power),
);

/**
 * An undefined id makes a port without an outlet.
 */
const ports = (...known: [id: string | undefined, index?: number][]): DevicePort[] =>
  known.map(([id, if_index]) => (id ? { outlet: { id, type: 'POE', details: { if_index } } } : {}));

// One name, "Gi1", is enough to sort the whole list by index: 3 comes before 7. The port without
// an outlet and "x" have no index, so both go last in their given order; join writes the missing
// id as nothing, hence the two commas.
it.each([
  [
    'by index when one has a name',
    ports(['2', 7], [undefined], ['Gi1', 3], ['x']),
    false,
    'Gi1,2,,x',
  ],
  ['as the service has them', ports(['2', 7], ['1', 3]), false, '2,1'],
  ['as a mended service has them', ports(['Gi2', 7], ['Gi1', 3]), true, 'Gi2,Gi1'],
])('ports stand %s', (_, known, isPatched, ids) =>
  expect(
    sortInterfaces(known, isPatched)
      .map(({ outlet }) => outlet?.id)
      .join(),
  ).toBe(ids),
);

it('a stack stands in the order of its members, and only counted ports stand as on the case', () => {
  // Both ports of "2" share one entry, "10" follows "2" because whole numbers compare as numbers,
  // names come after numbers, and ports without a member come last.
  const known = ['10', undefined, 'B', '2', '1', '2'].map((member) => ({ member }));
  expect(byStackMember(known).map(({ member, ports }) => [member, ports.length])).toEqual([
    ['1', 1],
    ['2', 2],
    ['10', 1],
    ['B', 1],
    [undefined, 1],
  ]);
  expect(isCounted([{ place: '1' }, { place: '2' }])).toBe(true);
  expect(isCounted([{ place: '1' }, { place: '3' }])).toBe(false);
});
