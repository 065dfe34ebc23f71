/*
 * Puts an offered site to the user and sends the answer to the service. The popup resolves with a
 * word, the word picks the request, and the loader covers the time until it is done. A success is
 * told to the store and to the user; a failure is explained by write or, when the limit of shared
 * sites is reached, by a popup of its own. Either way the sites are read again in the background.
 */
import { isFailure } from '@/api/failure';
import { write } from '@/api/write';
import { store } from '@/domain/core/store';
import {
  type CollaborationRequest,
  notUsableAgentActions,
} from '@/domain/organizations/notUsableAgentTables';
import { inject } from '@/platform/injector';
import { refreshSites } from '../../siteLoading';
import { translate } from './guest.texts';

/** Asks whether to take an offered site; resolves with whether it was answered. */
export async function answerRequest(request: CollaborationRequest): Promise<boolean> {
  const { id, displayName, accessRight } = request;
  const answer = await inject('tvxPopup').custom({
    popupId: 'tvx-confirm-collaboration-popup',
    type: 'positive',
    iconClass: 'team',
    title: translate('COLLABORATION.POPUP.TITLE'),
    subTitle: translate('COLLABORATION.POPUP.REQUEST', {
      agentOwnerName: accessRight?.granting_user?.name,
      agentName: displayName,
    }),
    // Esc answers neither: who declines has to be invited again.
    buttons: [
      {
        text: translate('COLLABORATION.POPUP.DECLINE'),
        type: 'tvx-negative',
        onTap: () => 'DECLINE',
      },
      {
        text: translate('COLLABORATION.POPUP.ACCEPT'),
        type: 'tvx-positive',
        isOkButton: true,
        onTap: () => 'ACCEPT',
      },
    ],
  });
  // Anything but the two words means that no choice was made: nothing is sent, and false keeps the
  // caller from leading home.
  if (answer !== 'ACCEPT' && answer !== 'DECLINE') return false;

  // Taken off the service and called alone, which works because neither function uses `this`.
  const { acceptInvitation, rejectOrLeaveInvitation } = inject('collaborationService');
  const send = answer === 'ACCEPT' ? acceptInvitation : rejectOrLeaveInvitation;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader();
  const isDone = await write(() => send(id), {
    failed: 'SHARING.UNABLE',
    // The limit can only stand in the way of accepting; a failed refusal keeps the general text.
    explains: (error) => answer === 'ACCEPT' && explainLimit(error),
  });
  if (isDone) {
    // The id tells the store which offer is settled right away, as the new list of sites is not
    // waited for.
    store.dispatch(notUsableAgentActions.COLLABORATION_REQUEST_ANSWERED(id));
    showSuccess(
      translate(answer === 'ACCEPT' ? 'COLLABORATION.ACCEPTED' : 'COLLABORATION.DECLINED'),
    );
  } else {
    // Without this the loader would stay after a failure; on the other branch showSuccess follows
    // it.
    hideLoader();
  }
  // Also after a refusal: the offer may have been withdrawn. Nobody waits for a long list.
  void refreshSites();
  return isDone;
}

/**
 * Resolves nothing itself: true says that the user has been told by this popup, false leaves any
 * other failure to the `failed` text of write.
 */
function explainLimit(error: unknown): boolean {
  if (!isFailure(error) || error.code !== 'CANNOT_COLLABORATE') return false;
  void inject('tvxPopup').alert({
    cssClass: 'tvx-alert-collaboration-popup',
    type: 'positive',
    iconClass: 'notice2',
    title: translate('COLLABORATION.ACCEPT.ERROR.LIMIT_REACHED_POPUP.TITLE'),
    subTitle: translate('COLLABORATION.ACCEPT.ERROR.LIMIT_REACHED_POPUP.MESSAGE'),
    question: translate('COLLABORATION.ACCEPT.ERROR.LIMIT_REACHED_POPUP.CONTENT'),
  });
  return true;
}
