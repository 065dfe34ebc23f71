import './deviceAlerts.texts';

/** By which rules a person is told of a device. */
export const profileKinds = [
  { value: 'none', label: 'ALERTS.PROFILE_NONE', hint: 'ALERTS.PROFILE_NONE_HINT' },
  { value: 'standard', label: 'ALERTS.PROFILE_STANDARD', hint: 'ALERTS.PROFILE_STANDARD_HINT' },
  { value: 'custom', label: 'ALERTS.PROFILE_CUSTOM', hint: 'ALERTS.PROFILE_CUSTOM_HINT' },
] as const;

export type ProfileKind = (typeof profileKinds)[number]['value'];
