import { isFailure } from '@/api/failure';
import { write } from '@/api/write';
import { siteLeft } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { refreshSites } from '../../siteLoading';
import { goHome } from './goHome';
import { translate } from './guest.texts';

/** Asks first. The site is still read until the service has agreed; after that it is nobody's here. */
export async function leaveSite(siteId: number): Promise<void> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'generic',
    title: inject('agentService').getAgent(siteId)?.display_name ?? '',
    subTitle: translate('SHARING.REMOVE_AGENT'),
    okText: translate('SHARING.YES_LEAVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return;
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader();
  const leave = () =>
    inject('collaborationService')
      .rejectOrLeaveInvitation(siteId)
      .catch((error) => {
        // Its owner has taken it back meanwhile.
        if (!isFailure(error, 404)) throw error;
      });
  if (!(await write(leave, { failed: 'SHARING.NOT_LEFT' }))) return hideLoader();
  showSuccess(translate('SHARING.LEFT'));
  siteLeft(siteId);
  goHome();
  await refreshSites();
}
