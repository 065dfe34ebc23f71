/*
 * Checks which cards the catalogue builds from given sensors, in which order, what table a card
 * leads to, and which cards a search keeps. The cases hand made-up sensors straight to the
 * builders and compare titles or parts of the cards, so nothing is rendered or requested.
 */
import { expect, it } from 'vitest';
import { findCards } from '@/components/findCards';
import type { SupportedSensor } from '@/requests/dashboards/supportedSensors';
import { builtInCards, scriptCards } from './catalogueCards';

/**
 * Has neither a type nor an entityName of its own, so each case adds just the fields it is about.
 */
const sensor = (more: Partial<SupportedSensor>): SupportedSensor => ({
  sensorId: 'one',
  name: 'ONE',
  displayName: 'Traffic',
  ...more,
});
const titles = (cards: readonly { title: string }[]) => cards.map(({ title }) => title);
/**
 * These two are there whatever the sensors are. Their order counts, since toEqual compares lists
 * place by place.
 */
const FIXED = ['Network performance', 'Values of your own'];

it.each<[string, Partial<SupportedSensor> | undefined, string[]]>([
  ['an empty catalogue leaves what needs none', undefined, FIXED],
  ['a sensor of devices without a type is unknown', {}, FIXED],
  ['one of sites needs no type', { entityName: 'AGENT' }, ['Traffic', ...FIXED]],
  [
    'one of devices stands between',
    { type: 'OVERLAY' },
    [FIXED[0] as string, 'Traffic', FIXED[1] as string],
  ],
  ['a script has a list of its own', { type: 'CUSTOM_DRIVER' }, FIXED],
])('%s', (_what, more, expected) => {
  // Undefined means no sensor at all, while an empty object still makes one sensor from the base
  // fields.
  expect(titles(builtInCards(more ? [sensor(more)] : []))).toEqual(expected);
});

it('a table gets its name and its sensor from the card', () => {
  const overlay = sensor({ type: 'OVERLAY', id: 5, subTitle: 'eth0', variableClusterName: 'x' });
  const script = sensor({ type: 'CUSTOM_DRIVER', customDriverId: 7, supportedDeviceCount: 1 });
  // Index 1, because with no sensor of sites the network performance card takes index 0.
  expect(builtInCards([overlay])[1]?.kind).toMatchObject({
    name: 'Traffic (eth0)',
    configuration: { type: 'OVERLAY', overlay_id: 5, overlay_name: 'Traffic (eth0)' },
  });
  expect(scriptCards([script])[0]).toMatchObject({
    isUnused: false,
    kind: { name: 'Traffic', configuration: { custom_driver_id: 7 } },
  });
  expect(scriptCards([{ ...script, supportedDeviceCount: 0 }])[0]?.isUnused).toBe(true);
});

// "snmp" is found in the tags, "OCTETS" only in the description that is not shown. A no-break
// space matches a plain one. Blanks alone keep every card, but a blank before a word counts as
// part of it, so " snmp" finds none.
it.each([
  ['snmp', ['Traffic', 'Values of your own']],
  ['OCTETS', ['Traffic']],
  ['octets\u00a0in', ['Traffic']],
  ['  ', ['Network performance', 'Traffic', 'Values of your own']],
  [' snmp', []],
])('the search for "%s" looks at all that a card says', (text, expected) => {
  const cards = builtInCards([
    sensor({ type: 'OVERLAY', id: 5, description: 'Octets in and out' }),
  ]);
  expect(titles(findCards(cards, text))).toEqual(expected);
});
