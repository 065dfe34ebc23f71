/** In milliseconds, as all times here. */
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const UNITS = { minutes: MINUTE, hours: HOUR, days: DAY };

/** How the service writes a moment in the past. */
export const ago = (now: number, amount: number, unit: keyof typeof UNITS): string =>
  new Date(now - amount * UNITS[unit]).toISOString();
