/*
 * Finds the sites that an asker may see and splits them by isUsable into two searches that never
 * overlap. Both take their list from allSitesOf and leave filtering and paging to select, while
 * byAgentFilters turns the filters of the schema into the form that select takes.
 */
import { withSavedRule } from '../savedFilters/applySavedRule';
import { named } from '../search/named';
import type { Asker } from '../search/schema';
import {
  type Condition,
  type Filtering,
  type Page,
  type Selection,
  select,
} from '../search/select';
import { asSeenBy } from '../sharing/sitesOf';
import { isUsable } from './siteAccess';
import type { Site } from './sites.records';

/** `AgentFilters` of the schema. */
export interface AgentFilters {
  agent_ids?: number[];
  status?: string;
  owned_only?: boolean;
  /** Only sites whose collector offers all of these. */
  features?: string[] | null;
  custom_filter_id?: number | null;
}

const SEARCHED = [
  'id',
  'display_name',
  'ip_address',
  'hw_address',
  'organization.name',
  'keeper.name',
  'installation_info.customer_id',
  'installation_info.email',
];

/** The sites in use of whoever is asked for; a deputy also finds what was shared with it. */
export const findSites = (asker: Asker, selection: Selection = {}): Page<Site> =>
  select(allSitesOf(asker).filter(isUsable), selection, SEARCHED);

export const findNotUsableSites = (asker: Asker, size?: number): Page<Site> =>
  select(
    allSitesOf(asker).filter((site) => !isUsable(site)),
    { size },
    SEARCHED,
  );

export function byAgentFilters(
  asker: Asker,
  { agent_ids, status, owned_only, features, custom_filter_id }: AgentFilters = {},
): Filtering {
  // Without owned_only the value is null, the same for false as for a missing flag; false does not
  // ask for the sites of others.
  const { fields } = named({
    id: agent_ids,
    'status.value': status,
    'access_right.status': owned_only ? 'OWNED' : null,
  });
  // Each feature becomes a group of its own with one condition, so two features add two groups,
  // and null adds none.
  const offered = (features ?? []).map((feature): Condition[] => [
    { field: 'feature.limit.name', values: [feature], operation: 'MATCH' },
  ]);
  return withSavedRule(asker, { fields: [...(fields ?? []), ...offered] }, custom_filter_id);
}

/**
 * The view of user comes first and that of me only fills in where it gives nothing, so a site that
 * both see is listed once; a site that neither sees vanishes with the empty array.
 */
const allSitesOf = ({ world: { records }, user, me }: Asker): Site[] =>
  [...records.sites.values()].flatMap(
    (site) => asSeenBy(records, site, user) ?? asSeenBy(records, site, me) ?? [],
  );
