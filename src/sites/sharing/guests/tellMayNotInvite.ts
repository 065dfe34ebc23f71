/*
 * Opens a popup which says that the user may not invite guests; the guest card calls it in place
 * of the invitation form when canInviteToCollaborate() is false.
 */
import '@/components/banners/banners.texts';
import { inject } from '@/platform/injector';
import { translate } from '../sharing.texts';

/** Partners decide whether their deputies may invite guests. */
export function tellMayNotInvite(): void {
  void inject('tvxPopup').alert({
    cssClass: 'tvx-invite-user-popup',
    iconClass: 'notice2',
    title: translate('COLLABORATION.CANNOT_INVITE.TITLE'),
    subTitle: translate('COLLABORATION.CANNOT_INVITE.SUBTITLE'),
    question: translate('COLLABORATION.CANNOT_INVITE.MESSAGE'),
    okText: translate('OK_GOT_IT'),
    okType: 'tvx-neutral',
  });
}
