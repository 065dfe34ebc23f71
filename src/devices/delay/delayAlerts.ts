import type { AlertRule, MediumId } from '@/alerts/profiles/alertProfileHandlers';
import { STANDARD_PROFILE } from '@/alerts/profiles/alertService';
import type { Device } from '@/entities/Device';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { track } from '@/platform/track';
import { thresholdsOf } from './delayThresholds';

/** The event "answers slowly or loses packets" among those of an alert profile. */
const SLOW = 5;

export const media = { email: 1, mobile: 2 } as const satisfies Record<string, MediumId>;
export type Medium = keyof typeof media;

/** Who is told when the device gets slow. */
export function delayAlertsOf(deviceId: number): Record<Medium, boolean> {
  const { getDeviceCurrentAlert, getAlertById } = inject('alertService');
  const rules = getAlertById(getDeviceCurrentAlert(deviceId) ?? 0)?.event_handlers ?? [];
  const isOn = (medium: MediumId) =>
    rules.some((rule) => rule.event_id === SLOW && rule.medium_id === medium && rule.enabled);
  return { email: isOn(media.email), mobile: isOn(media.mobile) };
}

/** Only a profile of its own can have this alert: the standard one is shared by all devices. */
export async function switchDelayAlert(
  device: Device,
  medium: Medium,
  isOn: boolean,
): Promise<void> {
  const alerts = inject('alertService');
  const profileId = alerts.getDeviceCurrentAlert(device.id);
  if (!profileId || profileId === STANDARD_PROFILE) {
    void explainOwnProfile(device.id);
    return;
  }
  const rule: AlertRule = { event_id: SLOW, medium_id: media[medium], enabled: true };
  if (isOn) {
    const { avg, packet_loss } = thresholdsOf(device);
    await device.setRTDThreshold(avg, packet_loss);
  }
  const change = isOn ? alerts.addAlertEventHandler : alerts.removeAlertEventHandler;
  await alerts.changeRules(profileId, () => change(profileId, rule));
  track(`DEVICE_PERSONAL_ALERT_CUSTOM_${isOn ? 'SET' : 'UNSET'}_PING_RTD`, {
    current_page: pages[inject('router').globals.current.name ?? ''] ?? '',
    channel: medium === 'mobile' ? 'Notification' : 'Email',
  });
}

const pages: Readonly<Record<string, string>> = {
  'app.agent.alerts': 'Alerts Settings',
  'app.agent.detail': 'Device Details',
};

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
