import { question } from '@/api/question';
import { renewAnswers } from '@/api/sessionAnswers';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { type AlertLevelAnswer, takeInAlertLevel } from '@/domain/sites/takeInAlertLevel';
import { momentText, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { graphqlHandler } from '@/requests/search/graphqlHandler';

const STATUS = `query agent_alert_status($ids: [Int]!) {
  agents(filters: { agent_ids: $ids }) {
    data { id settings { alert { level wake_up_timestamp } } }
  }
}`;

/** Colleagues switch the alerts of a site too, and a snooze ends by itself. The site takes in the answer. */
export const siteAlertStatus = question('siteAlertStatus', async (lifetime, siteId: number) => {
  const asked = beforeAsking();
  const { data } = await graphqlHandler.customQuery<{ agents: { data: AlertLevelAnswer[] } }>({
    query: STATUS,
    variables: { ids: [siteId] },
    fetchPolicy: 'no-cache',
    lifetime,
  });
  return takeInAlertLevel(siteId, data.agents.data[0], asked) ?? null;
});

export const followAlertLevels = (lifetime: AbortSignal): unknown =>
  rootScope.$on('AgentAlertLevelUpdateEvent', () => renewAnswers([siteAlertStatus]), lifetime);

/** Whether anybody is told when something happens at a site. */
export function readSiteAlerts(siteId: number | undefined) {
  const site = siteId === undefined ? undefined : inject('agentService').getAgent(siteId);
  const { alert_level, wake_up_timestamp } = site?.settings ?? {};
  const snoozedUntil = wake_up_timestamp ?? 0;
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
