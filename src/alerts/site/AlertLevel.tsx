/*
 * Shows whether the alerts of a site are on, snoozed or off, and lets people switch them. A flip
 * goes to switchSiteAlerts; until that settles, the wish stands over the known state in both the
 * toggle and the text beside it. Afterwards the wish is dropped and the state from useSiteAlerts
 * shows again.
 */
import { useState } from 'react';
import { Card } from '@/kit/Card';
import { Toggle } from '@/kit/Toggle';
import { type SiteAlertsState, wakeUpText } from './siteAlertStatus';
import { translate } from './siteAlerts.texts';
import { switchSiteAlerts } from './switchSiteAlerts';
import { useSiteAlerts } from './useSiteAlerts';
import './AlertLevel.css';

/** The one switch for all alerts of a site. Whatever people answer, it ends on what the service has. */
export function AlertLevel({ siteId }: { siteId: number }) {
  const site = useSiteAlerts(siteId);
  const [wanted, setWanted] = useState<boolean>();

  async function change(isOn: boolean) {
    // One change at a time: a second flip is ignored while the first is open. The check is for
    // undefined, as false is a wish too.
    if (wanted !== undefined) return;
    setWanted(isOn);
    await switchSiteAlerts(siteId, isOn);
    setWanted(undefined);
  }

  return (
    <Card Component="section" alignItems="center" gap="md" p={5} className="tvx-alert-level">
      <div>
        <label htmlFor="site-alerts">{translate('ALERTS.OF_SITE')}</label>
        <small id="site-alerts-note">{wanted === undefined && explain(site)}</small>
      </div>
      <output htmlFor="site-alerts">{statusOf({ ...site, isOn: wanted ?? site.isOn })}</output>
      <Toggle
        id="site-alerts"
        aria-describedby="site-alerts-note"
        checked={wanted ?? site.isOn}
        onChange={({ target }) => void change(target.checked)}
      />
    </Card>
  );
}

/**
 * On wins over snoozed: while a snoozed site is being turned on, isOn is already the wish and
 * isSnoozed still the old state.
 */
function statusOf({ isOn, isSnoozed }: SiteAlertsState): string {
  if (isOn) return translate('AGENT_ALERT_SNOOZE_POPUP.ENABLED');
  return translate(
    isSnoozed ? 'AGENT_ALERT_SNOOZE_POPUP.SNOOZED' : 'AGENT_ALERT_SNOOZE_POPUP.DISABLED',
  );
}

function explain(site: SiteAlertsState): string {
  if (site.isOn) return translate('AGENT ALERTS_TOGGLE_BANNER.DISABLE_OR_SNOOZE');
  if (!site.isSnoozed) return translate('ALERTS.NOBODY_TOLD');
  return translate('AGENT ALERTS_TOGGLE_BANNER.AUTOMATIC_OR_REACTIVATE', {
    time: wakeUpText(site),
  });
}
