import { question } from '@/api/question';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { type AlertLevelAnswer, takeInAlertLevel } from '@/domain/sites/takeInAlertLevel';
import { now } from '@/platform/dates';
import { graphqlHandler } from '@/requests/search/graphqlHandler';

const DAY = 24 * 60 * 60;

const LAST_DAY = `query agent_last_day($ids: [Int], $from: Int!, $to: Int!) {
  agents(filters: { agent_ids: $ids }) {
    data {
      security { device_discovery(from: $from, to: $to) { count } }
      settings { alert { level wake_up_timestamp } }
    }
  }
}`;

interface LastDay extends AlertLevelAnswer {
  security?: { device_discovery?: { count?: number } | null } | null;
}

/**
 * How many devices were seen for the first time since yesterday. Whether the site's alerts are on comes
 * along, since a colleague may have changed it.
 */
export const newDevicesOfLastDay = question(
  'newDevicesOfLastDay',
  async (lifetime, siteId: number) => {
    const asked = beforeAsking();
    const to = Math.floor(now() / 1000);
    const { data } = await graphqlHandler.customQuery<{ agents: { data: LastDay[] } }>({
      query: LAST_DAY,
      variables: { ids: [siteId], from: to - DAY, to },
      fetchPolicy: 'no-cache',
      lifetime,
    });
    const site = data.agents.data[0];
    takeInAlertLevel(siteId, site, asked);
    return site?.security?.device_discovery?.count ?? 0;
  },
);
