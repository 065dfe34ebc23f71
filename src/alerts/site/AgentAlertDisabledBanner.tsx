/*
 * Shows a notice while the alerts of a site are off, worded by whether they are snoozed or
 * switched off. Its state comes from useSiteAlerts, and its link leads to the alerts screen of the
 * same agent, where the switch is.
 */
import { fromNow } from '@/platform/dates';
import { SilenceBanner } from '../sections/SilenceBanner';
import { wakeUpText } from './siteAlertStatus';
import { translate } from './siteAlerts.texts';
import { useSiteAlerts } from './useSiteAlerts';

interface AgentAlertDisabledBannerProps {
  agentId: number;
  /** The banner stands in a side panel. */
  isInPlace?: boolean | undefined;
}

/** While the alerts of a site are off or snoozed. */
export function AgentAlertDisabledBanner({ agentId, isInPlace }: AgentAlertDisabledBannerProps) {
  const site = useSiteAlerts(agentId);
  // Leaving only after the hook has run keeps the order of hooks the same, whether or not there is
  // anything to show.
  if (!site.isOff) return null;
  const { isSnoozed, snoozedUntil } = site;
  const left = fromNow(snoozedUntil, { withoutSuffix: true });
  return (
    <SilenceBanner
      icon={isSnoozed ? 'alert-snoozed' : 'alerts-off'}
      title={translate(isSnoozed ? 'ALERTS.SITE_SNOOZED' : 'ALERTS.SITE_OFF', { left })}
      hint={translate(isSnoozed ? 'ALERTS.SITE_SNOOZED_HINT' : 'ALERTS.SITE_OFF_HINT', {
        time: wakeUpText(site),
      })}
      way={{
        label: translate('ALERTS.GO_TO_SWITCH'),
        state: 'app.agent.alerts',
        params: { agentId },
      }}
      isInPlace={isInPlace}
    />
  );
}
