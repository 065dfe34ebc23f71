import { sameValues } from '@/platform/live';

/** Service and device clocks are never quite level: a time worked out anew differs a little. */
const SAME_TIME = 60_000;

/**
 * Whether an object already says all that a record says. It may say more, but not in a list: what a
 * list no longer has is gone.
 */
export function isKnown(known: unknown, told: unknown): boolean {
  if (Object.is(known, told)) return true;
  if (typeof known !== 'object' || typeof told !== 'object' || !known || !told) return false;
  if (told instanceof Date) {
    return known instanceof Date && Math.abs(known.getTime() - told.getTime()) < SAME_TIME;
  }
  if (Array.isArray(told)) return sameValues(known, told);
  for (const key in told) {
    if (!isKnown(known[key as keyof typeof known], told[key as keyof typeof told])) return false;
  }
  return true;
}
