/*
 * Turns a shared alert on or off once the user has confirmed it. Channels and alerts are fetched
 * before the profile is read, since the check for channels and the name in the question come from
 * that profile. Turning off skips the check, so an alert without channels can still be switched
 * off.
 */
import { DeletedMeanwhile } from '@/api/meanwhile';
import { inject } from '@/platform/injector';
import { openSharedAlertEditor } from './openSharedAlertEditor';
import { translate } from './sharedAlerts.texts';

/** Asks first. An alert that reaches nobody can't be turned on: its owner is led to the editor. */
export async function switchSharedAlert(profileId: number, on: boolean): Promise<void> {
  const { confirm } = inject('tvxPopup');
  const user = inject('userService').getUser();
  // A colleague may have taken away the last channel.
  await Promise.all([user.fetchCommunicationChannels(true), user.fetchEventProfiles(true)]);
  const profile = user.getEventProfile(profileId);
  // Thrown before any question is asked; explainDeleted recognises this class and tells the user.
  if (!profile) throw new DeletedMeanwhile(`There is no shared alert ${profileId} any more`);

  if (on && profile.channels.length === 0) {
    const wantsToEdit = await confirm({
      type: 'positive',
      iconClass: 'notice2',
      title: translate('SHARED_ALERTS_MODULE.SHARED_ALERT_TOGGLE_POPUP.CANNOT_BE_TURNED_ON'),
      subTitle: translate('SHARED_ALERTS_MODULE.SHARED_ALERT_TOGGLE_POPUP.PLEASE_EDIT_IT'),
      okText: translate('EDIT'),
    });
    // Not awaited: the switch ends here with nothing changed, whatever becomes of the editor.
    if (wantsToEdit) void openSharedAlertEditor(profileId);
    return;
  }

  const isSure = await confirm({
    type: on ? 'positive' : 'negative',
    iconClass: 'notice2',
    title: translate(on ? 'TURN_ON' : 'TURN_OFF'),
    subTitle: translate('SHARED_ALERTS_MODULE.SHARED_ALERT_TOGGLE_POPUP.DO_YOU_WANT', {
      on,
      sharedAlertName: profile.name,
    }),
    okText: translate('YES_TURN_ON', { on }),
    okType: on ? 'tvx-positive' : 'tvx-negative',
  });
  if (!isSure) return;
  // A rejection leaves the function here, so success is not announced.
  await (on ? profile.enable() : profile.disable());
  inject('globalLoaderService').showSuccess(translate('SHARED_ALERTS_MODULE.SHARED_ALERT_UPDATED'));
}
