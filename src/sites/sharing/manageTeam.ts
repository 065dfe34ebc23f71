/*
 * Opens one of two popups about the team, depending on who is signed in. A deputy reads a notice
 * with a single button; anybody else is told about the portal and, outside the native app, gets a
 * button that opens it. Neither popup is awaited, so the function returns while it is still open.
 */
import '@/components/banners/banners.texts';
import type { TvxPopupButton } from '@/kit/layers/tvxPopupOptions';
import { inject } from '@/platform/injector';
import { isNativeApp } from '@/platform/platformDetector';
import { translate } from './sharing.texts';

/** Says where a team is managed, and leads there. */
export function manageTeam(): void {
  const { alert, custom } = inject('tvxPopup');
  const title = translate('COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.TITLE');
  if (inject('userService').getUser().isDeputy()) {
    void alert({
      cssClass: 'tvx-invite-user-popup',
      iconClass: 'notice2',
      title,
      subTitle: translate('COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.DEPUTY.SUBTITLE'),
      question: translate('COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.DEPUTY.MESSAGE'),
      okText: translate('OK_GOT_IT'),
      okType: 'tvx-neutral',
    });
    return;
  }
  const cancel: TvxPopupButton = { text: translate('CANCEL'), isCancelButton: true, onTap() {} };
  const openPortal: TvxPopupButton = {
    text: translate('COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.BUTTON'),
    type: 'tvx-positive',
    isOkButton: true,
    onTap: () => inject('utilsService').openPortalSSO('TEAM'),
  };
  // In the native app Cancel is the only button, so the message alone says where to go.
  void custom({
    cssClass: 'tvx-invite-user-popup',
    iconClass: 'team',
    title,
    question: translate('COLLABORATION.TEAM_MEMBERS.MANAGE_TEAM.MESSAGE'),
    buttons: isNativeApp() ? [cancel] : [cancel, openPortal],
  });
}
