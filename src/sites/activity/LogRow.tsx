/*
 * Draws one entry of a site's log in one of two shapes. A note shows its text and a delete button;
 * other entries show a device or an event, with a link to the device if there is one. The row
 * deletes nothing itself but hands the entry to `onDelete`.
 */
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { LayeredIcon } from '@/kit/LayeredIcon';
import { SvgIcon } from '@/kit/SvgIcon';
import { formatInTimezone } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { translate } from './activity.texts';
import { iconsOf } from './activityIcons';
import type { LogEntry } from './activityRequests';
import { ViewDevice } from './ViewDevice';

interface LogRowProps {
  siteId: number;
  zone: Zone;
  entry: LogEntry;
  onDelete: (entry: LogEntry) => void;
}

/** What happened, to what, when, and by whom. */
export function LogRow({ siteId, zone, entry, onDelete }: LogRowProps) {
  // Entries without a device get the id 0, which the check `device_id > 0` below takes as nothing
  // to link to.
  const { type, user, description, device_id = 0, device_name, timestamp } = entry;
  const time = formatInTimezone(timestamp, zone, 'hh:mm:ss A (z)');
  const isNote = type === 'note';
  // The device name "Unknown" marks a removed device; it is replaced by a translated text and
  // styled differently.
  const isRemoved = device_name === 'Unknown';
  // With the name "Lamp" and the description "Switched off", the heading is "Lamp" and the
  // description stands below. Without a name the description moves up into the heading and is not
  // repeated.
  const name = isRemoved ? translate('REPORT.DEVICE.REMOVED_DEVICE') : device_name;
  const icons = isNote ? (['note-stroke'] as const) : iconsOf(entry);
  return (
    <li className="tvx-log-row" data-testid="activity-log-row">
      <span
        className={classNames(
          'tvx-log-row__icon',
          isNote && 'tvx-log-row__icon--note',
          icons.length === 0 && 'tvx-log-row__icon--none',
        )}
      >
        <LayeredIcon icons={icons} size={2} />
      </span>
      <div className="tvx-log-row__texts">
        <div>
          <strong className={classNames(isRemoved && 'tvx-log-row__removed')}>
            {isNote ? translate('LOGGING_NOTE') : name || description}
          </strong>
          <time>{time}</time>
        </div>
        {isNote && <p>{description}</p>}
        <div>
          <small>
            {!isNote && name && <span>{description}</span>}
            {user}
          </small>
          {isNote && (
            <Button
              type="navigation"
              aria-label={translate('ACTIVITIES.DELETE_NOTE.LABEL', { time })}
              onClick={() => onDelete(entry)}
            >
              <SvgIcon iconName="delete" size={2} />
            </Button>
          )}
          {!isNote && device_id > 0 && <ViewDevice device={{ id: device_id, agent_id: siteId }} />}
        </div>
      </div>
    </li>
  );
}
