import { formatInTimezone } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import { iconsOf } from './activityIcons';
import type { Activity } from './activityLog';

/** As many as people read at once. */
const MOST = 50;

/** The latest activities of the kinds that have a picture; paused alerts say until when. */
export const generateActivityList = (activities: readonly Activity[], zone: Zone) =>
  activities
    .filter(({ activity_type: type }) => type === 'note' || iconsOf({ type }).length > 0)
    .slice(0, MOST)
    .map((activity) => {
      const { wake_up_timestamp: seconds = 0 } = activity.content;
      if (activity.activity_type !== 'agent_alert_level' || seconds <= 0) return activity;
      const wake_up_date = formatInTimezone(seconds * 1000, zone, 'YYYY MMM DD [at] hh:mm A (z)');
      return { ...activity, content: { ...activity.content, wake_up_date } };
    });
