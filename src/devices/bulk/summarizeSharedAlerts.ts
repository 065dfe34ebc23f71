import { translate } from './bulk.texts';
import { type ColumnValue, EMPTY_VALUE, multipleValues } from './columnValue';
import { holdTheSame } from './watchedLists';

/** A site or a device, as far as shared alerts watch it. */
interface Watched {
  event_profile_ids: readonly number[];
  getEventProfiles(): readonly SharedAlert[];
}

interface SharedAlert {
  id: number;
  name: string;
}

export interface SharedAlertsValue extends ColumnValue {
  /** Those that watch every item; the shortest names first. */
  active: readonly SharedAlert[];
  /** Some item is watched. */
  hasActive: boolean;
}

/** Sites of other accounts are watched by the alerts of those accounts. */
export function summarizeSharedAlerts(
  items: readonly Watched[],
  hasCollaboration: boolean,
): SharedAlertsValue {
  const none = { active: [], hasActive: false };
  if (hasCollaboration) {
    const label = translate('NOT_AVAILABLE_COLLABORATION');
    return { label, unique: false, disabled: true, ...none };
  }
  if (!holdTheSame(items.map((item) => item.event_profile_ids))) {
    return { ...multipleValues(), active: [], hasActive: true };
  }
  const active = (items[0]?.getEventProfiles() ?? [])
    .map(({ id, name }) => ({ id, name }))
    .sort((a, b) => a.name.length - b.name.length);
  if (active.length === 0) return { ...EMPTY_VALUE, ...none };
  const label = active.map(({ name }) => name).join(', ');
  return { label, unique: true, active, hasActive: true };
}

export interface WatchedNow {
  id: number;
  event_profile_ids?: readonly number[] | null;
}

/**
 * The edits that take one alert off a selection and leave the others that each item has. `now` was read
 * right before: what the screen remembers would undo what colleagues have changed since.
 */
export function withoutAlert(now: readonly WatchedNow[], alertId: number) {
  const edits = new Map<string, { ids: number[]; change: { event_profile_ids: number[] } }>();
  for (const { id, event_profile_ids } of now) {
    const others = (event_profile_ids ?? []).filter((one) => one !== alertId).sort((a, b) => a - b);
    const alike = edits.get(String(others));
    if (alike) alike.ids.push(id);
    else edits.set(String(others), { ids: [id], change: { event_profile_ids: others } });
  }
  return [...edits.values()];
}
