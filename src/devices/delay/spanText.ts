const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long something took, as short as it is still useful: "9 h 10 min", "3 days 4 h". */
export function spanText(seconds: number): string {
  const [days, hours] = [Math.floor(seconds / DAY), Math.floor((seconds % DAY) / HOUR)];
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  const parts = [
    days > 0 && `${days} ${days === 1 ? 'day' : 'days'}`,
    hours > 0 && `${hours} h`,
    days === 0 && (minutes > 0 || hours === 0) && `${Math.max(1, minutes)} min`,
  ];
  return parts.filter(Boolean).join(' ');
}
