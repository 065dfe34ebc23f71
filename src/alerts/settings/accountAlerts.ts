/*
 * Asks for confirmation and then saves the alert level of the whole account. The two steps are
 * separate calls: switching does not ask by itself, so the caller has to confirm first.
 */
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { translate } from './settings.texts';

/**
 * Adds the event to those that rootScope knows, so its optional site is type-checked.
 */
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The alerts of a site, or without one those of the account, were switched. */
    AgentAlertLevelUpdateEvent: [site?: { id: number; alertLevel: 'ALL' | 'NONE' }];
  }
}

export const confirmAccountAlerts = (isOn: boolean): Promise<unknown> =>
  inject('tvxPopup').confirm({
    type: isOn ? 'positive' : 'negative',
    iconClass: isOn ? 'alerts' : 'alerts-off',
    title: translate('ALERTS_SETTINGS.PERSONAL_ALERTS.ACCOUNT_ALERT.TOGGLE_CONFIRMATION.TITLE'),
    subTitle: translate(
      'ALERTS_SETTINGS.PERSONAL_ALERTS.ACCOUNT_ALERT.TOGGLE_CONFIRMATION.SUBTITLE',
      { is_enabled: isOn },
    ),
    okText: translate(isOn ? 'YES_ENABLED' : 'YES_DISABLED'),
    okType: isOn ? 'tvx-positive' : 'tvx-destructive',
  });

export async function switchAccountAlerts(isOn: boolean): Promise<void> {
  const { showLoader, showSuccess, hideLoader } = inject('globalLoaderService');
  showLoader(translate('SAVING'), false);
  const isAccepted = await write(
    () => inject('userService').setUserAccountAlerts(isOn ? 'ALL' : 'NONE'),
    { failed: 'ALERTS_SETTINGS.PERSONAL_ALERTS.NOT_CHANGED' },
  );
  // Without acceptance the loader just goes away, and nobody is told of a switch that did not
  // happen.
  if (!isAccepted) return hideLoader();
  // Sent without a site, which means the account as a whole.
  rootScope.$broadcast('AgentAlertLevelUpdateEvent');
  showSuccess(translate('OPERATION_DONE'));
}
