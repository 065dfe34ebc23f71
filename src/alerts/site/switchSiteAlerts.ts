/*
 * Switches the alerts of a site on or off after a question in a popup. The buttons resolve to a
 * word, and switchSiteAlerts acts on it: "send" writes the new level, "snooze" opens the snooze
 * popup and waits until it is closed. Cancel gives neither word, so nothing happens.
 */
import { write } from '@/api/write';
import { openLayer } from '@/kit/layers/openLayer';
import type { TvxPopupButton } from '@/kit/layers/tvxPopupOptions';
import { formatInTimezone } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { SnoozePopup } from './SnoozePopup';
import { setAlertLevel } from './setAlertLevel';
import { readSiteAlerts, type SiteAlertsState } from './siteAlertStatus';
import { translate } from './siteAlerts.texts';

/** Asks first: switching off can be a snooze instead, and a snooze can get another end. */
export async function switchSiteAlerts(siteId: number, isOn: boolean): Promise<void> {
  const answer = await ask(readSiteAlerts(siteId), isOn);
  if (answer === 'send') {
    // No wake-up time is passed, so off here means off until somebody switches them on.
    await write(() => setAlertLevel(siteId, isOn ? 'ALL' : 'NONE'), {
      failed: 'ALERTS.NOT_SWITCHED',
    });
  }
  if (answer === 'snooze') await openLayer(SnoozePopup, { siteId }).closed;
}

function ask(site: SiteAlertsState, isOn: boolean): Promise<unknown> {
  const type = isOn ? 'tvx-positive' : 'tvx-negative';
  const snooze: TvxPopupButton = {
    text: translate(
      isOn ? 'AGENT_ALERT_TOGGLE_POPUP.EDIT_SNOOZE' : 'AGENT_ALERT_TOGGLE_POPUP.SNOOZE',
    ),
    type,
    onTap: () => 'snooze',
  };
  // Snooze is offered when switching off, and when switching on during a snooze, then as a change
  // of its end. Alerts that are simply off get just yes and cancel.
  return inject('tvxPopup').custom({
    type: isOn ? 'positive' : 'negative',
    iconClass: isOn ? 'alerts' : 'alerts-off',
    title: translate('AGENT_ALERT_TOGGLE_POPUP.AGENT_ALERT_CONTROL'),
    subTitle: subTitleOf(site, isOn),
    buttons: [
      { text: translate(isOn ? 'YES_ENABLED' : 'YES_DISABLED'), type, onTap: () => 'send' },
      ...(isOn && !site.isSnoozed ? [] : [snooze]),
      { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap() {} },
    ],
  });
}

function subTitleOf(site: SiteAlertsState, isOn: boolean): string {
  if (!isOn) return translate('AGENT_ALERT_TOGGLE_POPUP.DISABLE');
  if (!site.isSnoozed) return translate('AGENT_ALERT_TOGGLE_POPUP.ENABLE');
  // Written in the site's own time zone, which may differ from the viewer's.
  const datetime = formatInTimezone(
    site.snoozedUntil,
    site.timezone,
    'YYYY MMM DD [at] hh:mm A (z)',
  );
  return translate('AGENT_ALERT_SNOOZE_POPUP.SNOOZE_SET', { datetime });
}
