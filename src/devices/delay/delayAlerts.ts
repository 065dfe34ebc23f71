/*
 * Reads and switches the alert for slow devices, which is a rule in the alert profile the device
 * currently has. Reading turns the rules of that profile into one boolean for each contact type.
 * Switching first makes sure the device has a profile of its own, then stores thresholds when
 * turning on, then changes the rule and finally reports the change to tracking.
 */
import { STANDARD_PROFILE } from '@/alerts/profiles/alertService';
import { DEVICE_EVENT, switchRule, toldByRules } from '@/alerts/profiles/rules';
import { trackAlert } from '@/alerts/switches/trackAlert';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import { translate } from './delay.texts';
import { changeThresholds } from './delayThresholds';

/** How the signed-in person is told when the device gets slow. */
export function delayAlertsOf({ id }: Device): Record<ContactType, boolean> {
  const { getDeviceCurrentAlert, getAlertById } = inject('alertService');
  // A device without a known profile falls through to an empty list of rules.
  const profile = getAlertById(getDeviceCurrentAlert(id) ?? 0);
  return toldByRules(profile?.event_handlers ?? [], DEVICE_EVENT.performance);
}

/** Only a profile of its own can have this alert: the standard one is shared by other devices. */
export async function switchDelayAlert(
  device: Device,
  medium: ContactType,
  isOn: boolean,
): Promise<void> {
  const profileId = inject('alertService').getDeviceCurrentAlert(device.id);
  // Both a missing profile and the standard one end here, before any threshold or rule is touched.
  if (!profileId || profileId === STANDARD_PROFILE) {
    // Not awaited: the caller's promise resolves while the popup is still open.
    void explainOwnProfile(device.id);
    return;
  }
  // Without changes this saves the current or proposed limits, so the rule has numbers to compare
  // with. If saving fails, the rule stays as it was.
  if (isOn) await changeThresholds(device);
  await switchRule(profileId, DEVICE_EVENT.performance, medium, isOn);
  trackAlert(`DEVICE_PERSONAL_ALERT_CUSTOM_${isOn ? 'SET' : 'UNSET'}_PING_RTD`, medium);
}

function explainOwnProfile(deviceId: number) {
  return inject('tvxPopup').confirm({
    iconClass: 'alert-stroke',
    title: translate('ALERT.RTD_PERFORMANCE.CUSTOM_PROFILE_NEEDED.TITLE'),
    subTitle: translate('ALERT.RTD_PERFORMANCE.CUSTOM_PROFILE_NEEDED.DESCRIPTION'),
    okText: 'Go to Device Alerts',
    onOkButtonTap() {
      const alerts = { device_id: deviceId, tab: 'alerts' };
      inject('router').stateService.go('app.agent.detail', alerts);
      return true;
    },
  });
}
