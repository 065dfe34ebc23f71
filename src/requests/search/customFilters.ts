import { createdId } from '@/api/created';
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { httpClient } from '@/api/sessionClient';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';
import type { Condition } from './condition';
import { filtering, type Rule, type SortEntry } from './rule';

export type FilteredEntity = 'AGENT' | 'DEVICE';

/** "HIDDEN" ones were made for one table of a dashboard; "BUILT_IN" ones come with the service. */
export type CustomFilterVisibility = 'VISIBLE' | 'HIDDEN' | 'BUILT_IN';

/** A selection of sites or devices that was saved under a name. */
export interface CustomFilter {
  id: number;
  user_id: number;
  entity_name: FilteredEntity;
  name: string;
  visibility: CustomFilterVisibility;
  rule_filter: Rule;
  rule_sort: SortEntry[];
  /** How many it yields at most. */
  rule_size?: number | null;
  creation_time?: string;
  last_update?: string;
}

export type NewCustomFilter = Pick<
  CustomFilter,
  'entity_name' | 'name' | 'visibility' | 'rule_filter' | 'rule_sort' | 'rule_size'
>;

interface CustomFilterFilters {
  entity_names?: FilteredEntity[];
  visibilities?: CustomFilterVisibility[];
  custom_filter_ids?: number[];
}

const LOAD_ALL = `query loadAll($filters: CustomFilterFilters) {
  custom_filters(filters: $filters) {
    data {
      id
      user_id
      entity_name
      name
      visibility
      rule_filter { fields { field values operation } text_match }
      rule_sort { field direction }
      rule_size
      creation_time
      last_update
    }
  }
}`;

const USAGE = `query customFilterUsage($filters: CustomFilterFilters) {
  custom_filters(filters: $filters) {
    data {
      usage {
        monitoring_dashboards { name widgets { id name } }
        monitoring_profiles { id name }
      }
    }
  }
}`;

interface Usage {
  monitoring_dashboards?: { name: string; widgets?: Named[] | null }[] | null;
  monitoring_profiles?: Named[] | null;
}

interface Named {
  id: number;
  name: string;
}

const filters = () => userAddress('custom-filter');
const filter = (custom_filter_id: number) =>
  userAddress('custom-filter/:custom_filter_id', { custom_filter_id });

interface RawCondition {
  field: string;
  values?: Condition['values'] | null;
  operation?: Condition['operation'] | null;
}

interface RawFilter extends Omit<CustomFilter, 'rule_filter'> {
  rule_filter: { fields?: RawCondition[][] | null; text_match?: string | null };
}

/** A rule may have words alone. What it doesn't say comes as null, and is left out of what goes back. */
const readRule = ({ fields, text_match }: RawFilter['rule_filter']): Rule => ({
  fields: (fields ?? []).map((group) =>
    group.map(({ field, values, operation }) => ({
      field,
      ...(values && { values }),
      ...(operation && { operation }),
    })),
  ),
  ...(text_match && { text_match }),
});

const toBody = <Filter extends Pick<CustomFilter, 'rule_filter'>>({
  rule_filter: { fields, text_match },
  ...filter
}: Filter) => ({ ...filter, rule_filter: filtering(fields, text_match) ?? {} });

export const customFiltersAPI = {
  /** Resolves with the id of the new filter. */
  async create(created: NewCustomFilter): Promise<number> {
    return createdId(await httpClient.post(filters(), toBody(created)));
  },
  async loadAll(wanted: CustomFilterFilters = {}, lifetime?: AbortSignal): Promise<CustomFilter[]> {
    const { data } = await graphqlQuery<{ custom_filters: { data: RawFilter[] } }>(
      { fetchPolicy: 'no-cache', query: LOAD_ALL, variables: { filters: wanted }, lifetime },
      'loadAll',
    );
    const needed = ['id', 'entity_name', 'name', 'rule_filter'] as const;
    return soundRecords(data.custom_filters.data, 'The list of saved filters', needed).map(
      (filter) => ({ ...filter, rule_filter: readRule(filter.rule_filter) }),
    );
  },
  /** The service takes the record as a whole. */
  updateOne: (changed: CustomFilter) => httpClient.put(filter(changed.id), toBody(changed)),
  removeOne: (id: number) => httpClient.delete(filter(id)),
  /** From then on the filter chooses the rows of that table. */
  attachToWidget: (place: { dashboardId: number; widgetId: number; customFilterId: number }) =>
    httpClient.post(
      userAddress('dashboard/:dashboardId/widget/:widgetId/custom-filter/:customFilterId', place),
    ),
};

/** Those that people can choose, the built-in ones first, then the latest. Writes renew it. */
export const customFilters = question('customFilters', async (lifetime) => {
  const listed = await customFiltersAPI.loadAll(
    { visibilities: ['VISIBLE', 'BUILT_IN'] },
    lifetime,
  );
  return listed.sort(
    (one, other) =>
      Number(other.visibility === 'BUILT_IN') - Number(one.visibility === 'BUILT_IN') ||
      other.id - one.id,
  );
});

/** Which tables of dashboards show what a saved filter selects, and which alerts watch it. */
export const customFilterUsage = question('customFilterUsage', async (lifetime, id: number) => {
  const { data } = await graphqlQuery<{ custom_filters: { data: { usage?: Usage | null }[] } }>(
    {
      fetchPolicy: 'no-cache',
      query: USAGE,
      variables: { filters: { custom_filter_ids: [id] } },
      lifetime,
    },
    'custom_filter_usage',
  );
  const { monitoring_dashboards, monitoring_profiles } = data.custom_filters.data[0]?.usage ?? {};
  return {
    monitoringTables: (monitoring_dashboards ?? []).flatMap((dashboard) =>
      (dashboard.widgets ?? []).map(({ id, name }) => ({
        id,
        name: `${dashboard.name} - ${name}`,
      })),
    ),
    monitoringProfiles: monitoring_profiles ?? [],
  };
});
