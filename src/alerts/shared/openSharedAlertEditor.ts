/*
 * Leads the user to the shared alert editor or, when the user has no communication channel, to a
 * popup that offers the contact channels tab of the alert settings. The check reads the channels
 * that the user object holds already.
 */
import { neededScript } from '@/components/neededScript';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { translate } from './sharedAlerts.texts';

/** For a new shared alert, or for the one that is given. Without a contact channel there is nobody to tell. */
export async function openSharedAlertEditor(profileId?: number): Promise<void> {
  // Only a call without an id counts as creating: an edit, as from switchSharedAlert, is not
  // tracked.
  if (profileId === undefined) track('SHARED_ALERT_CLICK_CREATE_BUTTON');
  if (!inject('userService').getUser().communicationChannels?.length) {
    const wantsChannel = await inject('tvxPopup').confirm({
      popupId: 'tvx-first-create-endpoint-popup',
      type: 'control',
      iconClass: 'notice2',
      title: translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.EDIT_NOT_ALLOWED'),
      subTitle: translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.FIRST_ADD_ENDPOINT'),
      okText: translate('SHARED_ALERTS.ADD_CHANNEL'),
    });
    if (wantsChannel) {
      inject('router').stateService.go('app.alerts_settings', { tab: 'contact_channels' });
    }
    return;
  }
  // Both ways out above skip this import, so the editor's script is asked for only when it is to
  // open.
  const { SharedAlertEditor } = await neededScript(() => import('./SharedAlertEditor'));
  openLayer(SharedAlertEditor, { profileId });
}
