/*
 * Holds the texts of the schedule and merges their keys into the shared `Texts` type.
 */
import { withTexts } from '@/platform/texts';

type ScheduleTexts = typeof scheduleTexts;
declare module '@/platform/texts' {
  interface Texts extends ScheduleTexts {}
}

/**
 * `ScheduleDayInterval` builds the `WEEK_DAYS` keys from its own list, so both must match.
 */
export const scheduleTexts = {
  'SCHEDULE.NEXT_DAY': 'next day',
  'SCHEDULE.REMOVE': 'Remove {{time}}',
  'WEEK_DAYS.MONDAY': 'Monday',
  'WEEK_DAYS.TUESDAY': 'Tuesday',
  'WEEK_DAYS.WEDNESDAY': 'Wednesday',
  'WEEK_DAYS.THURSDAY': 'Thursday',
  'WEEK_DAYS.FRIDAY': 'Friday',
  'WEEK_DAYS.SATURDAY': 'Saturday',
  'WEEK_DAYS.SUNDAY': 'Sunday',
};

export const translate = withTexts(scheduleTexts);
