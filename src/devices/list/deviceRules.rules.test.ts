/*
 * Pins down the rules of the device list: sorting, grouping, filtering of grouped rows, categories
 * and the state of the selection box. Devices get the ids "a", "b" and so on in the order given,
 * and ids joins them, so an expected order reads as one word such as 'dcab'. The fixtures are
 * shared between tests, which works because sorting returns new arrays.
 */
import { describe, expect, it } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { categoryService } from '@/domain/devices/facts/categoryService';
import { ipBlocksOf } from '@/domain/devices/facts/ipBlocks';
import { belongsTo } from './belongsTo';
import { filterRows, groupDevices, isHeader } from './deviceGrouping';
import { sortGivenDevices, sortSiteDevices } from './deviceSorting';
import { selectionBoxOf } from './selectionBox';

/** Devices "a", "b"... that differ in what is given. */
const devices = (...given: Partial<Device>[]) =>
  given.map((fields, index) => ({ id: 'abcdef'[index], ...fields })) as unknown as Device[];
const ids = (sorted: readonly { id: unknown }[]) => sorted.map(({ id }) => id).join('');

const addresses = devices(
  { ip_blocks: ipBlocksOf('10.0.0.20') },
  {},
  { ip_blocks: ipBlocksOf('10.0.0.3') },
  { ip_blocks: ipBlocksOf('9.200.0.1') },
);
/**
 * The 0 of "d" is a value and sorts first; just "b" has none. "c" and "e" share 9 and so keep
 * their order in both directions.
 */
const counts = devices(
  { count_status_change: 10 },
  {},
  { count_status_change: 9 },
  { count_status_change: 0 },
  { count_status_change: 9 },
);
/**
 * "b" has the smallest delay but is offline, so its 1 is ignored and it stands with "d", which has
 * no delay at all.
 */
const delays = devices(
  { isOnline: true, rtd: { latest_median: 30 } },
  { isOnline: false, rtd: { latest_median: 1 } },
  { isOnline: true, rtd: { latest_median: 4 } },
  { isOnline: true },
);
const names = devices(
  { enriched_name: 'beta' },
  // Nobody has named it, so its name is its hardware address.
  { name: 'F4:5C:89:10:20:30', enriched_name: 'A Cisco device' },
  { enriched_name: 'BETA' },
);
const numbered = devices(
  { enriched_name: 'Camera 10' },
  { enriched_name: 'Camera 9' },
  { enriched_name: 'camera' },
);
/**
 * "a" and "b" fall on the same day and tie, although "b" is two hours earlier. "c" has no time and
 * takes the present one, so it comes last as long as the clock is past the other days.
 */
const changes = devices(
  { last_status_change: '2026-03-05T10:00:00Z' },
  { last_status_change: '2026-03-05T08:00:00Z' },
  {},
  { last_status_change: '2026-03-01T08:00:00Z' },
);

describe("a site's devices are sorted", () => {
  it.each([
    [
      'by address as numbers; without one last, in reverse first',
      'ip_blocks',
      addresses,
      'dcab',
      'bacd',
    ],
    [
      'by figure; without one always last, equal ones as they came',
      'count_status_change',
      counts,
      'dceab',
      'acedb',
    ],
    ['by delay; whoever does not answer always last', 'rtd.latest_median', delays, 'cabd', 'acbd'],
    ['by the name that people read, whatever its case', 'name', names, 'bac', 'acb'],
    ['by name as people count', 'name', numbered, 'cba', 'abc'],
  ])('%s', (_, orderBy, given, ascending, descending) => {
    expect(ids(sortSiteDevices(given, orderBy, false))).toBe(ascending);
    expect(ids(sortSiteDevices(given, orderBy, true))).toBe(descending);
  });
});

describe('devices that a list is given are sorted, and upside down in reverse,', () => {
  it.each([
    ['by address', 'ip_blocks', addresses, 'dcab'],
    ['by figure', 'count_status_change', counts, 'dceab'],
    ['by whole days; without a time as if now', 'last_status_change', changes, 'dabc'],
  ])('%s', (_, property, given, ascending) => {
    expect(ids(sortGivenDevices(given, property, false))).toBe(ascending);
    // Here the whole list is turned over, ties and missing values included: the figures give
    // 'baecd', where a site's list gives 'acedb'.
    const descending = [...ascending].reverse().join('');
    expect(ids(sortGivenDevices(given, property, true))).toBe(descending);
  });
});

it('groups devices under headers that count them; spellings fall together', () => {
  const given = devices(
    { details: { room: 'Lobby' }, isOnline: true },
    { details: { room: 'Attic' }, isOnline: false },
    { details: { room: 'LOBBY' }, isOnline: false },
    { details: {}, isOnline: true },
    { isOnline: undefined },
  );
  const rows = groupDevices(given, 'details.room');
  // Header ids are "g_" and the key in lower case. "d" and "e" have no room and share the empty
  // key, which sorts first.
  expect(ids(rows)).toBe('g_deg_atticbg_lobbyac');
  // "e" is neither online nor known to be offline, so no header counts it. The label is the last
  // spelling met, hence 'LOBBY'.
  expect(rows.filter(isHeader)).toMatchObject([
    { groupBy: '', label: '', onlineCount: 1, offlineCount: 0 },
    { groupBy: 'attic', label: 'Attic', onlineCount: 0, offlineCount: 1 },
    { groupBy: 'lobby', label: 'LOBBY', onlineCount: 1, offlineCount: 1 },
  ]);
  // A status filter takes the headers of empty groups along.
  expect(ids(filterRows(rows, ({ isOnline }) => isOnline === false))).toBe('g_atticbg_lobbyc');
  // The last header has no row after it that could push it out, so this needs the check after the
  // loop in filterRows.
  expect(filterRows(rows, () => false)).toEqual([]);
});

it.each([
  ['all', 'abc'],
  ['favorites', 'a'],
  ['important', 'ab'],
  ['indifferent', ''],
  ['alerted', 'b'],
  ['not_alerted', 'a'],
])('the category "%s" holds %s', (code, expected) => {
  // "c" knows none of the fields, so it is in "all" alone: undefined is not false, and
  // "not_alerted" holds just "a".
  const given = devices(
    { favourite: true, vital: true, is_alerted: false },
    { vital: true, is_alerted: true },
    {},
  );
  expect(ids(given.filter(belongsTo(categoryService.getCategories([code])[0])))).toBe(expected);
});

// A full tick needs all selected and nothing narrowed: 3 of 3 in a narrowed list is still
// "partly", as hidden devices may be unselected.
it.each([
  [0, 0, false, 'empty'],
  [0, 3, true, 'empty'],
  [2, 3, false, 'partly'],
  [3, 3, true, 'partly'],
  [3, 3, false, 'ticked'],
])('%i of %i selected, narrowed: %s: the box is %s', (selected, all, isNarrowed, box) => {
  expect(selectionBoxOf(selected, all, isNarrowed)).toBe(box);
});
