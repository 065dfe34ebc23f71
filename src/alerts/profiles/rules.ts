import { inject } from '@/platform/injector';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import type { AlertRule, MediumId } from './alertProfileHandlers';

const MEDIA: Record<ContactType, MediumId> = { email: 1, mobile: 2 };

/** What this application must know by its number. The service tells how events are called. */
export const DEVICE_EVENT = {
  wentOffline: 1,
  cameOnline: 2,
  tcpService: 4,
  performance: 5,
  configurationChanged: 6,
  configurationMisaligned: 7,
} as const;

/** How an event is told; an event without a rule is not. */
export function toldByRules(
  rules: readonly AlertRule[],
  eventId: number,
): Record<ContactType, boolean> {
  const isTold = (medium: MediumId) =>
    rules.some((rule) => rule.event_id === eventId && rule.medium_id === medium && rule.enabled);
  return { email: isTold(MEDIA.email), mobile: isTold(MEDIA.mobile) };
}

/** Saves at once; when it is refused the profile stays as it was. */
export function switchRule(
  profileId: number,
  event_id: number,
  medium: ContactType,
  isOn: boolean,
): Promise<void> {
  const { addAlertEventHandler, removeAlertEventHandler } = inject('alertService');
  const rule = { event_id, medium_id: MEDIA[medium] };
  return isOn
    ? addAlertEventHandler(profileId, { ...rule, enabled: true })
    : removeAlertEventHandler(profileId, rule);
}
