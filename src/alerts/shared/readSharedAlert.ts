import type { EventProfile } from '@/domain/alerts/EventProfile';
import { eventProfileFactory } from '@/domain/alerts/eventProfileFactory';
import { inject } from '@/platform/injector';
import { channelsByKind } from './channelsByKind';
import { translate } from './sharedAlerts.texts';

/** Where an alert is shown; without a place it is not about one site or device. */
export type Place = 'site' | 'device' | undefined;

const colors = eventProfileFactory.getAvailableColors();
export type AlertColor = (typeof colors)[keyof typeof colors];

/** Its owner chose it; a tag that we don't know is blue. */
export const colorOfTag = (tag: string | undefined): AlertColor =>
  colors[tag?.toUpperCase() as keyof typeof colors] ?? colors.BLUE;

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
