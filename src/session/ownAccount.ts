import { noteWrite } from '@/domain/core/acceptedWrites';
import { store } from '@/domain/core/store';
import type { User } from '@/domain/people/User';
import { UserAlertsStatusUpdatedAction } from '@/domain/people/userReducer';
import { fetchScript } from '@/kit/fetchScript';
import { inject } from '@/platform/injector';
import { userCredentialsHandler } from '@/requests/account/userCredentialsHandler';
import { userAliasHandler } from '@/requests/account/userHandlers';
import { userAlertLevelHandler } from '@/requests/alerts/alertingHandlers';

/** What people ask and change about their own account; callers find it in the user service. */
export const ownAccount = {
  getUserAlias: () => userAliasHandler.getUserAlias(),
  requestPasswordReset: userCredentialsHandler.requestPasswordReset,
  /** The terms in force in a country; features that are deployed apart ask for them here. */
  getCurrentAgreementVersions: (country?: { iso_code: string }) =>
    inject('agreementManagementService').getCurrentAgreementVersions(country),
  addZendeskChat: async (partner: User): Promise<void> =>
    (await fetchScript(() => import('./supportChatWidget'))).addSupportChatWidget(partner),

  /** The account-wide switch for alerts. */
  async setUserAccountAlerts(level: 'ALL' | 'NONE'): Promise<void> {
    const users = inject('userService');
    const owner = users.getUser();
    await userAlertLevelHandler.setAlertLevel(level);
    noteWrite('personal alerts');
    owner.alert_level = level;
    // Somebody else may have signed in meanwhile.
    if (owner === users.getUser()) store.dispatch(UserAlertsStatusUpdatedAction({ level }));
  },
};
