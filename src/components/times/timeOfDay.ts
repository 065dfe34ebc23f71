import { twoDigits } from '@/platform/figures';

/** A time as a clock shows it: "01" to "12" with its half of the day, or "00" to "23". */
export interface TimeOfDay {
  hours: string;
  minutes: string;
  meridian: 'AM' | 'PM';
  format: 12 | 24;
}

export function timeOfDay(hours: number, minutes: number, format: 12 | 24 = 12): TimeOfDay {
  return {
    hours: twoDigits(format === 12 ? hours % 12 || 12 : hours),
    minutes: twoDigits(minutes),
    meridian: hours < 12 ? 'AM' : 'PM',
    format,
  };
}

/** 0 to 23. */
export function hoursOf({ hours, meridian, format }: TimeOfDay): number {
  return format === 24 ? Number(hours) : (Number(hours) % 12) + (meridian === 'PM' ? 12 : 0);
}

/** Goes around within its half of the day, or within the day. */
export function stepHours(time: TimeOfDay, step: number): TimeOfDay {
  const hours = (Number(time.hours) + step + time.format) % time.format;
  return { ...time, hours: twoDigits(time.format === 12 ? hours || 12 : hours) };
}

/** Goes around within the hour. */
export function stepMinutes(time: TimeOfDay, step: number): TimeOfDay {
  return { ...time, minutes: twoDigits((Number(time.minutes) + step + 60) % 60) };
}

export function changeMeridian(time: TimeOfDay): TimeOfDay {
  return { ...time, meridian: time.meridian === 'AM' ? 'PM' : 'AM' };
}

export function timeText({ hours, minutes, meridian, format }: TimeOfDay): string {
  return `${hours}:${minutes}${format === 12 ? ` ${meridian}` : ''}`;
}
