const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long something took, as short as it is still useful: "9 hrs 10 mins", "3 days 4 hrs". */
export function spanText(seconds: number): string {
  const [days, hours] = [Math.floor(seconds / DAY), Math.floor((seconds % DAY) / HOUR)];
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  const parts = [
    inWords(days, 'day'),
    inWords(hours, 'hr'),
    days === 0 && inWords(hours === 0 ? Math.max(1, minutes) : minutes, 'min'),
  ];
  return parts.filter(Boolean).join(' ');
}

const inWords = (count: number, unit: string) =>
  count > 0 && `${count} ${unit}${count === 1 ? '' : 's'}`;
