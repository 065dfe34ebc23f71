import { goneAnyway } from '@/api/goneAnyway';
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
  // Its owner may have taken it back meanwhile.
  const leave = () => goneAnyway(inject('collaborationService').rejectOrLeaveInvitation(siteId));
  if (!(await write(leave, { failed: 'SHARING.NOT_LEFT' }))) return hideLoader();
  showSuccess(translate('SHARING.LEFT'));
  siteLeft(siteId);
  goHome();
  await refreshSites();
}
