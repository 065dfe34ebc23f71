/*
 * Draws the alerts tile in one of two forms: with the number of shared alerts while they are on,
 * or in the paused look while `isOff` is set. `readAlerts` joins the alert status of the open site
 * with a count of its event profiles, and `useLive` reads the two together.
 */
import '@/alerts/site/siteAlerts.labels.texts';
import { readSiteAlerts, wakeUpText } from '@/alerts/site/siteAlertStatus';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** Whether anybody is told when something happens at the site. */
export function AlertsTile() {
  // The other fields stay together in `alerts` because `wakeUpText` takes them as one object.
  const { shared, ...alerts } = useLive(readAlerts);
  const { isOff, isSnoozed, snoozedUntil } = alerts;
  if (!isOff) {
    return (
      <DashboardNavTile
        icon="alerts"
        tileTitle={translate('SITE.ALERTS')}
        tileInfo={translate('SITE.ALERTS_ON')}
        tileSubtitle={translate('SITE.SHARED_ALERTS', { count: shared })}
        navigationState="app.agent.alerts"
      />
    );
  }
  // Only the snoozed sentence has a place for `time`; the disabled one has none.
  const time = wakeUpText(alerts);
  return (
    <DashboardNavTile
      icon="alerts-off"
      tileTitle={translate('SITE.ALERTS')}
      tileInfo={translate('SITE.ALERTS_OFF')}
      tileSubtitle={translate(isSnoozed ? 'SITE.ALERTS_SNOOZED' : 'SITE.ALERTS_DISABLED', { time })}
      tileLabel={translate('SITE.SNOOZED')}
      tileLabelExpirationDate={snoozedUntil}
      cssClass="tvx-paused"
      navigationState="app.agent.alerts"
    />
  );
}

/**
 * Of three profile ids, one enabled, one disabled and one that is not found, two are counted,
 * because only an explicit false excludes a profile.
 */
function readAlerts() {
  const site = inject('agentService').getCurrentAgent();
  const user = inject('userService').getUser();
  // What could not be read of them is no reason to say that there are none.
  const shared = site?.event_profile_ids.filter(
    (id) => user.getEventProfile(id)?.is_enabled !== false,
  );
  // Without an open site there is no list to count, and `shared` becomes 0.
  return { ...readSiteAlerts(site?.id), shared: shared?.length ?? 0 };
}
