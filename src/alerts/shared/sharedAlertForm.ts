import type { EventProfile } from '@/domain/alerts/EventProfile';
import { eventProfileFactory } from '@/domain/alerts/eventProfileFactory';
import { changedFields } from '@/kit/form/changedFields';
import { joinLists } from '@/platform/joinLists';
import type { EventProfileChanges } from '@/requests/alerts/alertRecords';
import { type AlertColor, colorOfTag } from './readSharedAlert';

/** What people edit of a shared alert. */
export interface SharedAlertForm {
  name: string;
  color: AlertColor;
  isEnabled: boolean;
  channelIds: readonly number[];
  /** By the event's id; an event whose tick was taken back keeps its place. */
  events: Readonly<Record<string, boolean>>;
}

export function toSharedAlertForm(profile?: EventProfile): SharedAlertForm {
  return {
    name: profile?.name ?? '',
    color: colorOfTag(profile?.tag),
    isEnabled: profile?.is_enabled ?? true,
    channelIds: profile?.channelIds ?? [],
    events: Object.fromEntries(profile?.events.map((id) => [id, true]) ?? []),
  };
}

export function toEventProfile({
  name,
  color,
  isEnabled,
  events,
}: SharedAlertForm): EventProfileChanges {
  const colors = Object.entries(eventProfileFactory.getAvailableColors());
  return {
    name: name.trim(),
    is_enabled: isEnabled,
    tag: colors.find(([, one]) => one === color)?.[0] ?? 'BLUE',
    events: Object.keys(events).filter((id) => events[id]),
  };
}

/** What was changed in the form since it opened, in the alert as colleagues have left it by now. */
export function joinForm(
  now: EventProfileChanges,
  opened: SharedAlertForm,
  edited: SharedAlertForm,
): EventProfileChanges {
  const [before, after] = [toEventProfile(opened), toEventProfile(edited)];
  return {
    ...now,
    ...changedFields(before, after),
    events: joinLists(now.events, before.events, after.events),
  };
}
