/** Months and years of average length, in seconds. */
const SPANS = {
  Year: 31_536_000,
  Month: 2_628_000,
  Day: 86_400,
  Hour: 3600,
  Minute: 60,
};

/** A duration in words, "1 Day, 4 Hours"; seconds only count when nothing larger is there. */
export function scaleToClosestTime(duration: number | string): string {
  let seconds = Math.trunc(Number(duration));
  const parts: string[] = [];
  for (const [word, span] of Object.entries(SPANS)) {
    const count = Math.floor(seconds / span);
    if (count > 0) parts.push(counted(count, word));
    seconds %= span;
  }
  return parts.join(', ') || counted(seconds, 'Second');
}

function counted(count: number, word: string): string {
  return `${count} ${word}${count > 1 ? 's' : ''}`;
}
