/*
 * Builds the two company choices of ConnectWise, one for types and one for statuses. Both live in
 * the single member `company_filters`, so each choice has to write the other's part as well. The
 * lists offered come from the setup parameters, what was chosen from the connection, and
 * filterText puts the result into a line.
 */
import type { TextKey } from '@/platform/texts';
import type { Named } from '../setupParameters';
import { translate } from '../ticketing.texts';
import type { Choice, Connection } from '../ticketSystem';

type Kind = 'type' | 'status';

/**
 * A list that is undefined was never chosen and means everybody; an empty one means that nobody
 * was picked.
 */
interface CompanyFilters {
  type?: Named[];
  /** How many there were to choose from. */
  typeLength?: number;
  status?: Named[];
  statusLength?: number;
}

const filtersOf = ({ company_filters }: Connection) => (company_filters ?? {}) as CompanyFilters;

/** Only companies of these types, or in these states, get tickets. */
export const companyFilter = (kind: Kind, label: TextKey): Choice => ({
  label,
  isSeveral: true,
  offered: ({ company_filters }) =>
    company_filters?.[kind]?.map(({ id, name }) => ({ id: String(id), label: name })),
  chosen: (connection) =>
    (filtersOf(connection)[kind] ?? []).map(({ id, name }) => ({ id: String(id), label: name })),
  startsWithAll: (connection) => filtersOf(connection)[kind] === undefined,
  // Returns both kinds whichever was chosen. If only types were ever picked, all statuses offered
  // are written along with them.
  toMembers(chosen, { company_filters }, before) {
    const all = { type: company_filters?.type ?? [], status: company_filters?.status ?? [] };
    const known = filtersOf(before);
    const ids = chosen.map(({ id }) => id);
    // What was never chosen leaves nobody out.
    const next = { type: known.type ?? all.type, status: known.status ?? all.status };
    // Ids are compared as text because options carry strings. A chosen id that is no longer
    // offered drops out.
    next[kind] = all[kind].filter(({ id }) => ids.includes(String(id)));
    const selected = (filters: Named[]) => filters.map((one) => ({ ...one, selected: true }));
    return {
      company_filters: {
        type: selected(next.type),
        typeLength: all.type.length,
        status: selected(next.status),
        statusLength: all.status.length,
      },
    };
  },
  text(connection) {
    const filters = filtersOf(connection);
    const names = filters[kind]?.map(({ name }) => name);
    return names ? filterText(names, filters[`${kind}Length`]) : translate(ALL);
  },
});

const ALL = 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.ADD.FILTER_ALL';

/**
 * With 3 names of 3 it says all; a, b, c and d of 9 become "a, b, + 2 more". A count of 0 or none
 * skips the first test, so an empty list then reads as none.
 */
export function filterText(names: readonly string[], count?: number): string {
  if (count && names.length === count) return translate(ALL);
  if (names.length === 0) {
    return translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.ADD.FILTER_NONE');
  }
  const [first, second, ...others] = names;
  return others.length === 0 ? names.join(', ') : `${first}, ${second}, + ${others.length} more`;
}
