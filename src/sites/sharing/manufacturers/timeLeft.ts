/*
 * Puts a span into hours and minutes, rounded down.
 */
import { ONE_MINUTE } from '@/platform/dates';

/** "2 hrs 14 mins"; empty for an access without an end. */
export function timeLeft(milliseconds: number): string {
  if (Number.isNaN(milliseconds)) return '';
  // Under a minute still counts as 1, so the text isn't empty.
  const minutes = Math.max(1, Math.floor(milliseconds / ONE_MINUTE));
  const parts = [
    inWords(Math.floor(minutes / 60), 'hr', 'hrs'),
    inWords(minutes % 60, 'min', 'mins'),
  ];
  // Drops zero parts: 180 minutes give "3 hrs".
  return parts.filter(Boolean).join(' ');
}

const inWords = (count: number, one: string, many: string) =>
  count > 0 && `${count} ${count === 1 ? one : many}`;
