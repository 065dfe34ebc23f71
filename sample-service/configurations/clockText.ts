/** How people name a moment: "2026 Dec 21 06:00:09 PM (CET)". */
export function clockText(time: number, timeZone: string): string {
  // Taken apart because en-GB would put the day first; the fixed locale also keeps the month names
  // English in every time zone.
  const parts = new Intl.DateTimeFormat('en-GB', {
    timeZone,
    year: 'numeric',
    month: 'short',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
    hour12: true,
    timeZoneName: 'short',
  }).formatToParts(time);
  // A part that the formatter leaves out becomes an empty text instead of "undefined".
  const part = (type: Intl.DateTimeFormatPartTypes) =>
    parts.find((one) => one.type === type)?.value ?? '';
  const clock = [part('hour'), part('minute'), part('second')].join(':');
  const day = [part('year'), part('month'), part('day')].join(' ');
  return `${day} ${clock} ${part('dayPeriod').toUpperCase()} (${part('timeZoneName')})`;
}
