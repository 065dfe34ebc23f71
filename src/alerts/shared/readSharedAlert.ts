import { ALERT_COLORS, knownTag } from '@/domain/alerts/alertColors';
import type { EventProfile } from '@/domain/alerts/EventProfile';
import { inject } from '@/platform/injector';
import { channelsByKind } from './channelsByKind';
import { translate } from './sharedAlerts.texts';

/** Where an alert is shown; without a place it is not about one site or device. */
export type Place = 'site' | 'device' | undefined;

export type AlertColor = (typeof ALERT_COLORS)[keyof typeof ALERT_COLORS];

export const colorOfTag = (tag: string | undefined): AlertColor => ALERT_COLORS[knownTag(tag)];

/** What tags and tiles show of a shared alert; nothing once it is gone. */
export function readSharedAlert(profileId: number, place?: Place) {
  const profile = inject('userService').getUser().getEventProfile(profileId);
  if (!profile) return undefined;
  const { name, tag, is_enabled, translatedEvents } = profile;
  return {
    name,
    color: colorOfTag(tag),
    isEnabled: is_enabled,
    events: translatedEvents,
    channels: channelsByKind(profile.channels),
    problem:
      profile.channels.length > 0
        ? undefined
        : {
            text: translate('SHARED_ALERTS.UNHEARD'),
            remedy: translate('SHARED_ALERTS.ADD_CHANNEL'),
          },
    watchesNothing: watchesNothing(profile, place),
  };
}

/** None of its events can happen where it is shown. */
export function watchesNothing(profile: EventProfile, place: Place): boolean {
  if (!place) return false;
  return !(place === 'device' ? profile.hasDeviceEvents() : profile.hasAgentEvents());
}
