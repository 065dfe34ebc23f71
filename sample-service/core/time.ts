const UNITS = { minutes: 60_000, hours: 3_600_000, days: 86_400_000 };

/** How the service writes a moment in the past. */
export const ago = (now: number, amount: number, unit: keyof typeof UNITS): string =>
  new Date(now - amount * UNITS[unit]).toISOString();
