/*
 * Runs `listSites` on three sites and compares the resulting rows, flattened into one string in
 * which headings appear as name and count. Each case changes a few options of a common baseline,
 * so a failure points to one kind of sorting, filtering or grouping.
 */
import { expect, it } from 'vitest';
import { isGroup, listSites } from './listSites';
import type { SiteListOptions } from './siteListOptions';
import type { SiteRow } from './siteRow';

/**
 * Fills in just the fields these cases need; the cast covers the others.
 */
const site = (display_name: string, more: Partial<SiteRow> = {}) =>
  ({
    display_name,
    isOnline: true,
    isShared: false,
    keeper: '',
    ip_address: '',
    ...more,
  }) as SiteRow;

/**
 * Chosen so that plain text order would give other results: "Pier 10" would precede "Pier 9", an
 * address ending in 10 would precede one ending in 2, and a capitalised keeper would precede a
 * lower-case one.
 */
const sites = [
  site('Pier 10', { ip_address: '10.0.0.2', keeper: 'ada' }),
  site('Pier 9', { ip_address: '10.0.0.10', isOnline: false }),
  site('Attic', { ip_address: '9.0.0.1', keeper: 'Bo', isShared: true }),
];

const usual: SiteListOptions = {
  activeStatusFilter: 0,
  activeCategory: '',
  sortBy: 'display_name',
  sortByReverse: false,
  groupBy: false,
};

it.each<[string, Partial<SiteListOptions>, string]>([
  ['by name, as people count', {}, 'Attic, Pier 9, Pier 10'],
  ['by address', { sortBy: 'ip_address' }, 'Attic, Pier 10, Pier 9'],
  ['the other way round', { sortBy: 'ip_address', sortByReverse: true }, 'Pier 9, Pier 10, Attic'],
  ['those that are offline', { activeStatusFilter: 'OFFLINE' }, 'Pier 9'],
  ['those of others', { activeCategory: 'shared' }, 'Attic'],
  ['by keeper', { groupBy: 'keeper' }, '(1), Pier 9, ada(1), Pier 10, Bo(1), Attic'],
])('lists sites %s', (_what, options, expected) => {
  const { rows } = listSites(sites, { ...usual, ...options });
  const names = rows.map((row) => (isGroup(row) ? `${row.group}(${row.count})` : row.display_name));
  expect(names.join(', ')).toBe(expected);
});

// The shared site is left out of all three counts, which leaves one site online and one offline.
it('counts inside the category', () => {
  const { counts } = listSites(sites, { ...usual, activeCategory: 'own' });
  expect(counts).toEqual({ 0: 2, ONLINE: 1, OFFLINE: 1 });
});
