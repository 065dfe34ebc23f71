import { question } from '@/api/question';
import { renewAnswers } from '@/api/sessionAnswers';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { takeInSites } from '@/domain/sites/takeInSites';
import { momentText, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import type { SiteSettings } from '@/requests/sites/agentRecord';

const STATUS = `query agent_alert_status($ids: [Int]!) {
  agents(filters: { agent_ids: $ids }) {
    data { id settings { alert { level wake_up_timestamp } } }
  }
}`;

interface AlertStatus {
  settings?: {
    alert?: { level?: SiteSettings['alert_level']; wake_up_timestamp?: number | null } | null;
  } | null;
}

/** Colleagues switch the alerts of a site too, and a snooze ends by itself. The site takes in the answer. */
export const siteAlertStatus = question('siteAlertStatus', async (lifetime, siteId: number) => {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.customQuery<{ agents: { data: AlertStatus[] } }>({
    query: STATUS,
    variables: { ids: [siteId] },
    fetchPolicy: 'no-cache',
    lifetime,
  });
  const { level, wake_up_timestamp = null } = data.agents.data[0]?.settings?.alert ?? {};
  if (!level) return null;
  const settings = { alert_level: level, wake_up_timestamp };
  takeInSites([{ id: siteId, settings }], { asked, isPartial: true });
  return level;
});

export const followAlertLevels = (lifetime: AbortSignal): unknown =>
  rootScope.$on('AgentAlertLevelUpdateEvent', () => renewAnswers([siteAlertStatus]), lifetime);

/** Whether anybody is told when something happens at a site. */
export function readSiteAlerts(siteId: number | undefined) {
  const site = siteId === undefined ? undefined : inject('agentService').getAgent(siteId);
  const { alert_level, wake_up_timestamp } = site?.settings ?? {};
  const snoozedUntil = (wake_up_timestamp ?? 0) * 1000;
  const isOff = alert_level === 'NONE';
  return {
    isOn: alert_level === 'ALL',
    isOff,
    isSnoozed: isOff && snoozedUntil > now(),
    /** Milliseconds since 1970. */
    snoozedUntil,
    timezone: site?.timezone,
    siteName: site?.display_name ?? '',
  };
}

export type SiteAlertsState = ReturnType<typeof readSiteAlerts>;

/** When alerts are on again, on the site's own clock. */
export const wakeUpText = ({ snoozedUntil, timezone }: SiteAlertsState): string =>
  momentText(snoozedUntil, timezone);
