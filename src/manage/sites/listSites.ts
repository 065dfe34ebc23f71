/*
 * Turns the found sites into rows in a fixed sequence: category, status, order, then groups. The
 * counts are taken after the category but before the status, so each status shows how many sites
 * it would list. `sites` holds the listed sites without headings, `rows` the same sites with
 * headings in between if they are grouped.
 */
import { getCategories, type SiteListOptions } from './siteListOptions';
import type { SiteRow } from './siteRow';

interface SiteGroup {
  /** What its sites have in common; empty for those without it. */
  group: string;
  count: number;
}

export type ListedSite = SiteRow | SiteGroup;

/**
 * Tells the two kinds of row apart by the mere presence of the field, so `SiteRow` must not get a
 * field called `group`.
 */
export const isGroup = (row: ListedSite): row is SiteGroup => 'group' in row;

/**
 * Compares digits as numbers, so "Pier 9" comes before "Pier 10", and ignores case and accents.
 */
const { compare } = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

/** The sites of a search as a person wants to see them, and how many pass each status. */
export function listSites(
  found: readonly SiteRow[],
  { activeStatusFilter, activeCategory, sortBy, sortByReverse, groupBy }: SiteListOptions,
) {
  // An unknown category finds nothing here, and the list is then empty; `readSiteListOptions`
  // replaces such values beforehand.
  const category = getCategories().find((one) => one.category_id === activeCategory);
  const inCategory = found.filter((site) => category?.has(site));
  const online = inCategory.filter(({ isOnline }) => isOnline);
  const offline = inCategory.filter(({ isOnline }) => !isOnline);
  const shown = { 0: inCategory, ONLINE: online, OFFLINE: offline }[activeStatusFilter];

  // Reverses the chosen property alone: sites that are equal in it stay in ascending order of
  // name.
  const direction = sortByReverse ? -1 : 1;
  const sites = shown.toSorted(
    (a, b) => direction * compare(a[sortBy], b[sortBy]) || compare(a.display_name, b.display_name),
  );
  return {
    sites,
    rows: groupBy ? inGroups(sites, groupBy) : sites,
    counts: { 0: inCategory.length, ONLINE: online.length, OFFLINE: offline.length },
  };
}

/**
 * Groups are in ascending order even when the sites are reversed, and the sites keep their order
 * inside each group. Names are told apart exactly, so two that differ in case form two groups.
 */
function inGroups(sites: readonly SiteRow[], groupBy: 'keeper' | 'platform'): ListedSite[] {
  const groups = [...new Set(sites.map((site) => site[groupBy]))].sort(compare);
  return groups.flatMap((group) => {
    const members = sites.filter((site) => site[groupBy] === group);
    return [{ group, count: members.length }, ...members];
  });
}
