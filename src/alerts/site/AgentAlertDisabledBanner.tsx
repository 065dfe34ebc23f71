import { useCurrentStateAndParams } from '@uirouter/react';
import { SilenceBanner } from '../sections/SilenceBanner';
import { wakeUpText } from './siteAlertStatus';
import { translate } from './siteAlerts.texts';
import { useSiteAlerts } from './useSiteAlerts';

const SCREEN = 'app.agent.alerts';

/** While the alerts of a site are off or snoozed. */
export function AgentAlertDisabledBanner({ agentId }: { agentId: number }) {
  const site = useSiteAlerts(agentId);
  const { state } = useCurrentStateAndParams();
  if (!site.isOff) return null;
  const { isSnoozed } = site;
  return (
    <SilenceBanner
      icon={isSnoozed ? 'alert-snoozed' : 'alerts-off'}
      title={translate(isSnoozed ? 'ALERTS.SITE_SNOOZED' : 'ALERTS.SITE_OFF')}
      hint={translate(isSnoozed ? 'ALERTS.SITE_SNOOZED_HINT' : 'ALERTS.SITE_OFF_HINT', {
        time: wakeUpText(site),
      })}
      // There the switch stands above.
      screen={state?.name === SCREEN ? undefined : { state: SCREEN, params: { agentId } }}
    />
  );
}
