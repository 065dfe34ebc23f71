import { renewAnswers } from '@/api/sessionAnswers';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { translate } from '../sharing.texts';
import { siteAccesses } from '../sharingQuestions';

/** Asks first. */
export async function removeGuest(siteId: number, name: string): Promise<void> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'generic',
    title: name,
    subTitle: translate('SHARING.REMOVE_FROM_AGENT'),
    okText: translate('SHARING.YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return;
  const remove = () => inject('collaborationService').removeGuest(name, siteId);
  const isRemoved = await write(remove, {
    failed: 'SHARING.GUEST_NOT_REMOVED',
    renews: [siteAccesses],
  });
  // The service may have done it all the same, and only its answer was lost.
  if (!isRemoved) renewAnswers([siteAccesses]);
}
