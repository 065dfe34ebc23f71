/*
 * Queries the performance values of one site's line and turns the rows of columns into an object
 * that is read by metric. The paths say what is asked for, while the keys of the result come from
 * the metric in the answer. The cache is bypassed, so each query goes to the service.
 */
import { logFailure } from '@/api/failure';
import { graphqlQuery } from '@/api/graphql';
import { logAndThrow } from '@/api/logAndThrow';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import type { RowVariable } from '@/components/variables/WithCallToActionButtonCard';
import { groomedKey } from '@/domain/core/groomDto';

export type Measurement = RowVariable & { label?: string | null };

/**
 * The query takes full paths: 'bufferbloat' becomes 'agent_performance/bufferbloat'.
 */
const PATHS = [
  'bufferbloat',
  'unloaded-latency',
  'loaded-latency-download',
  'loaded-latency-upload',
  'unloaded-packet-loss',
  'loaded-packet-loss',
  'unloaded-jitter',
  'loaded-jitter-download',
  'loaded-jitter-upload',
].map((name) => `agent_performance/${name}`);

const MEASUREMENTS = `query get_bufferbloat_variables($siteId: Int, $paths: [String]) {
  agents(filters: { agent_ids: [$siteId] }) {
    data {
      variable_data(paths: $paths, type: GENERIC, subtype: SCALAR) {
        rows {
          columns {
            id
            field
            label
            value
            path
            metric
            save_history
            value_update_time
            has_monitoring_profile
          }
        }
      }
    }
  }
}`;

/**
 * Each level may be absent or null, so the way down to the columns uses optional chaining
 * throughout.
 */
interface RawSite {
  variable_data?: { rows?: { columns?: Measurement[] | null }[] | null } | null;
}

/** What was measured on the line of a site, by its metric in camel case. */
export const siteMeasurements = question('siteMeasurements', async (lifetime, siteId: number) => {
  const { data } = await graphqlQuery<{ agents: { data: RawSite[] } }>(
    {
      query: MEASUREMENTS,
      variables: { siteId, paths: PATHS },
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'get_bufferbloat_variables',
  ).catch((error) => logAndThrow('Error obtaining Bufferbloat variables', error));
  // The filter names a single site, so the first entry and its first row are the ones wanted.
  const measured = data.agents.data[0]?.variable_data?.rows?.[0]?.columns;
  if (!measured) logFailure('Error accessing Bufferbloat variables', 'The answer has none');
  // The metric 'loaded-jitter-download' gets the key 'loadedJitterDownload'. If two columns end up
  // with the same key, the later one wins.
  return Object.fromEntries(
    soundRecords(measured, 'What was measured on a line', ['metric']).map(
      (one): [string, Measurement] => [groomedKey(one.metric ?? ''), one],
    ),
  );
});
