/*
 * Answers the GraphQL query for saved filters and adds the custom_filter_id input to the searches
 * for agents and devices. The resolver narrows the asker's own filters, then usageOf looks through
 * the employer's dashboards for widgets that show each one. Nothing stored is changed.
 */
import type { Account } from '../accounts/accounts.records';
import type { World } from '../core/records';
import type { Asker, SchemaPart } from '../search/schema';

/**
 * Lists that are given must all match; within one list a single hit is enough.
 */
interface Filters {
  entity_names?: string[];
  visibilities?: string[];
  custom_filter_ids?: number[];
}

/**
 * The extend blocks add to Query, AgentFilters and DeviceFilters, so this part works only in a
 * schema that defines those three.
 */
export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type CustomFilter {
      id: Int!
      user_id: Int
      entity_name: String
      name: String
      visibility: String
      rule_filter: RuleFilter
      rule_sort: [RuleSort]
      rule_size: Int
      creation_time: String
      last_update: String
      usage: CustomFilterUsage
    }

    type RuleFilter {
      fields: [[RuleCondition]]
      text_match: String
    }

    type RuleCondition {
      field: String
      values: [Value]
      operation: Operation
    }

    type RuleSort {
      field: String
      direction: Direction
    }

    "Where a filter decides what is shown or watched"
    type CustomFilterUsage {
      monitoring_dashboards: [DashboardWithFilter]
      monitoring_profiles: [NamedUsage]
    }

    type DashboardWithFilter {
      name: String
      widgets: [NamedUsage]
    }

    type NamedUsage {
      id: Int
      name: String
    }

    type CustomFilterList {
      data: [CustomFilter]
    }

    input CustomFilterFilters {
      entity_names: [String]
      visibilities: [String]
      custom_filter_ids: [Int]
    }

    extend type Query {
      custom_filters(filters: CustomFilterFilters): CustomFilterList
    }

    extend input AgentFilters {
      custom_filter_id: Int
    }

    extend input DeviceFilters {
      custom_filter_id: Int
    }
  `,
  query: {
    custom_filters: ({ filters = {} }: { filters?: Filters }, { world, user }: Asker) => {
      const { entity_names, visibilities, custom_filter_ids } = filters;
      // A list that is absent or null gives undefined, which ?? turns into true. An empty list
      // gives false and so lets no filter through.
      const data = [...world.records.savedFilters.get(user.id).values()].filter(
        ({ id, entity_name, visibility }) =>
          (entity_names?.includes(entity_name) ?? true) &&
          (visibilities?.includes(visibility) ?? true) &&
          (custom_filter_ids?.includes(id) ?? true),
      );
      // The spread makes a copy, so usage is worked out anew for each query and never ends up in
      // the record.
      return {
        data: data.map((filter) => ({ ...filter, usage: usageOf(world, user, filter.id) })),
      };
    },
  },
};

/** The tables of dashboards that show what a filter selects. No alert watches one here. */
function usageOf({ records }: World, { employer_id }: Account, filterId: number) {
  // Dashboards are kept under the employer's id, not the user's, unlike the filters above.
  const dashboards = [...records.dashboards.get(employer_id).values()].map(({ name, widgets }) => ({
    name,
    widgets: [...widgets.values()].filter((widget) => widget.custom_filter_id === filterId),
  }));
  // A dashboard stays only if a widget is left. Asked for filter 7, one whose widgets use 7 and 8
  // is listed with the first widget, and one that uses just 8 is dropped.
  return {
    monitoring_dashboards: dashboards.filter(({ widgets }) => widgets.length > 0),
    monitoring_profiles: [],
  };
}
