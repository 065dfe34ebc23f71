/*
 * Checks `soundFields` against a record with one field of nearly every kind. Wrong values are
 * turned into readable ones or dropped, and a record without faults comes back untouched.
 */
import { expect, it } from 'vitest';
import { soundFields } from './soundFields';

interface Entry {
  name?: string | null;
  since?: string;
  port?: number;
  isOn?: boolean;
  tags?: string[];
  parts?: { id: number }[];
  site?: number;
  alerts?: number[];
  maker?: { name?: string; since?: number } | null;
  other?: unknown;
}

/**
 * `other` has no kind here, so whatever it holds passes unchanged.
 */
const kinds = {
  name: 'text',
  since: 'time',
  port: 'number',
  isOn: 'boolean',
  tags: 'texts',
  parts: [{ id: 'number' }],
  site: 'id',
  alerts: 'ids',
  maker: { name: 'text', since: 'number' },
} as const;

// Each row gives the record as it came and as screens get it. In a list, an unreadable entry falls
// out, so ['8', 9, '', 'x'] becomes [8, 9]. A record inside a list loses just its wrong field: {
// id: 'two' } stays as {}.
it.each<[string, object, object]>([
  ['a number in place of a text', { name: 7, tags: ['a', 8] }, { name: '7', tags: ['a', '8'] }],
  [
    'an id that came as a text',
    { site: '7', alerts: ['8', 9, '', 'x'] },
    { site: 7, alerts: [8, 9] },
  ],
  ['a text that is no id', { site: 'here', alerts: '8' }, {}],
  ['a number in place of a time', { since: 1e12 }, { since: '2001-09-09T01:46:40.000Z' }],
  [
    'any other wrong kind',
    { name: { a: 1 }, port: '7', isOn: 'yes', tags: 'a', parts: {}, maker: 'us', other: 7 },
    { other: 7 },
  ],
  [
    'a wrong kind deep inside',
    { maker: { name: 5, since: 'now' }, parts: [{ id: 1 }, 'x', { id: 'two' }] },
    { maker: { name: '5' }, parts: [{ id: 1 }, {}] },
  ],
])('reads %s', (_what, entry, sound) => {
  expect(soundFields<Entry>(entry, kinds)).toEqual(sound);
});

it('leaves a sound record as it is, the same object', () => {
  // Null, 0, false and an empty list are sound values, so no copy is made; `toBe` would fail on an
  // equal copy.
  const entry: Entry = { name: null, port: 0, isOn: false, tags: [], maker: { name: 'us' } };
  expect(soundFields(entry, kinds)).toBe(entry);
});
