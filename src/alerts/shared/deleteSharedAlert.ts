/*
 * Deletes a shared alert after a confirmation, with a loader shown while the request runs. Both a
 * refusal and a failed write end in false; tracking and the success message come only after a
 * write that went through.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { sharedAlerts } from './sharedAlerts';
import { translate } from './sharedAlerts.texts';

/** Asks first; tells whether it is gone. */
export async function deleteSharedAlert(profileId: number, alertName: string): Promise<boolean> {
  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  const isSure = await inject('tvxPopup').confirm({
    cssClass: 'tvx-delete-endpoint-popup',
    type: 'negative',
    title: translate('SHARED_ALERTS_MODULE.DELETE_SHARED_ALERT.TITLE'),
    subTitle: translate('SHARED_ALERTS_MODULE.DELETE_SHARED_ALERT.DESCRIPTION', { alertName }),
    okText: translate('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;
  showLoader(translate('SHARED_ALERTS_MODULE.DELETE_SHARED_ALERT.DELETING_SHARED_ALERT'), false);
  // `renews` names the question whose answer the deletion makes stale, the list of shared alerts.
  const isDeleted = await write(
    () => goneAnyway(inject('userService').getUser().deleteEventProfile(profileId)),
    { failed: 'SHARED_ALERTS.NOT_DELETED', renews: [sharedAlerts] },
  );
  // Comes before the check of the result, so the loader goes away after a failed write as well.
  hideLoader();
  if (!isDeleted) return false;
  track('SHARED_ALERT_DELETE');
  showSuccess(translate('SHARED_ALERTS_MODULE.SHARED_ALERT_UPDATED'));
  return true;
}
