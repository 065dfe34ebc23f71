import { formatInTimezone, now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { DashboardNavTile } from './DashboardNavTile';

/** Whether anybody is told when something happens at the site. */
export function AlertsTile() {
  const { isDisabled, isSnoozed, snoozedUntil, timezone, shared } = useLive(readAlerts);
  if (!isDisabled) {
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
  const time = formatInTimezone(snoozedUntil, timezone, 'YYYY MMM DD hh:mm A (z)');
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

function readAlerts() {
  const site = inject('agentService').getCurrentAgent();
  const { alert_level, wake_up_timestamp } = site?.settings ?? {};
  const snoozedUntil = (wake_up_timestamp ?? 0) * 1000;
  return {
    isDisabled: alert_level === 'NONE',
    isSnoozed: snoozedUntil > now(),
    snoozedUntil,
    timezone: site?.timezone,
    shared: site?.event_profile_ids.length ?? 0,
  };
}
