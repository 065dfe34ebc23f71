import { question } from '@/api/question';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { takeInSites } from '@/domain/sites/takeInSites';
import { now } from '@/platform/dates';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SiteSettings } from '@/requests/sites/agentRecord';

const DAY = 24 * 60 * 60;

const LAST_DAY = `query agent_last_day($ids: [Int], $from: Int!, $to: Int!) {
  agents(filters: { agent_ids: $ids }) {
    data {
      security { device_discovery(from: $from, to: $to) { count } }
      settings { alert { level wake_up_timestamp } }
    }
  }
}`;

interface LastDay {
  security?: { device_discovery?: { count?: number } | null } | null;
  settings?: {
    alert?: { level?: SiteSettings['alert_level']; wake_up_timestamp?: number | null } | null;
  } | null;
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
    const { level, wake_up_timestamp = null } = site?.settings?.alert ?? {};
    if (level) {
      const settings = { alert_level: level, wake_up_timestamp };
      takeInSites([{ id: siteId, settings }], { asked, isPartial: true });
    }
    return site?.security?.device_discovery?.count ?? 0;
  },
);
