/*
 * Asks for the sites that a table's filter selects, with their status and the variables its
 * columns name, and turns the answer into table rows. rowsQuestion sorts the paths beforehand, so
 * moving columns about leaves the arguments the same.
 */
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import type { MonitoredSite } from './monitoredRow';
import { monitoredRows, NEEDED_FEATURE, type RawRow } from './monitoredRows';

/**
 * The name is fetched only when $displayName is true; id and status come with every answer.
 */
const SITES = `query monitoring_table_get_data(
  $filters: AgentFilters
  $displayName: Boolean!
  $variablePaths: [String]!
) {
  agents(filters: $filters) {
    data {
      id
      status { value last_change }
      display_name @include(if: $displayName)
      variable_data(paths: $variablePaths, type: GENERIC, subtype: SCALAR) {
        rows {
          columns {
            id
            field
            value
            save_history
            path
            metric
            has_monitoring_profile
            value_update_time
          }
        }
      }
    }
  }
}`;

/** The id of the table comes first: each has a question of its own, whatever the others show. */
export const siteRows = question(
  'monitoredSites',
  async (lifetime, _widgetId: number, filterId: number, hasName: boolean, paths: string[]) => {
    const { data } = await graphqlQuery<{ agents: { data: RawRow<MonitoredSite>[] } }>(
      {
        query: SITES,
        fetchPolicy: 'no-cache',
        variables: {
          filters: { custom_filter_id: filterId, features: [NEEDED_FEATURE] },
          displayName: hasName,
          variablePaths: paths,
        },
        lifetime,
      },
      'monitoring_table_get_data',
    );
    // No identifier is passed, so lines are keyed by their place: the first line of site 7 gets
    // the key "7 0". hasMore stays false.
    return monitoredRows<MonitoredSite>(
      soundRecords(data.agents.data, 'The sites of a table', ['id', 'status']),
    );
  },
);
