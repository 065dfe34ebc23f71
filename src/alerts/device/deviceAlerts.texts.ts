type DeviceAlertTexts = typeof deviceAlertTexts;
declare module '@/platform/texts' {
  interface Texts extends DeviceAlertTexts {}
}

export const deviceAlertTexts = {
  'DEVICE.ALERTS.TITLE': 'Alerts',
  'ALERTS.YOU_ARE_TOLD': 'What you are told',
  'ALERTS.PROFILE': 'Alert profile',
  'ALERTS.PROFILE_NONE': 'Nothing',
  'ALERTS.PROFILE_NONE_HINT': 'You hear nothing of this device but shared alerts.',
  'ALERTS.PROFILE_STANDARD': 'Standard',
  'ALERTS.PROFILE_STANDARD_HINT': ({ count }: Record<string, unknown>): string =>
    Number(count) > 1
      ? `A change here counts for all ${Number(count).toLocaleString('en')} devices of the site that follow it.`
      : 'Other devices of the site can follow it too.',
  'ALERTS.PROFILE_CUSTOM': 'Custom',
  'ALERTS.PROFILE_CUSTOM_HINT': 'Counts for this device alone.',
  'ALERTS.PROFILE_NOT_CHANGED': 'Unable to change the alert profile.',
  'ALERTS.PROFILE_NOT_CREATED': 'Unable to create the custom profile.',
  'ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES': 'The alert was not changed',
  'ALERTS.EVENT': 'When it',
  'ALERTS.DEVICE_OFFLINE': 'Goes offline',
  'ALERTS.DEVICE_ONLINE': 'Is back online',
  'ALERTS.DEVICE_ADDRESS_CHANGED': 'Changes its IP address',
};
