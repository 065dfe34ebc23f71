/** Small differences are the time that answers take, and would only make times flicker. */
const NOTICEABLE = 60_000;

/** By how much the service's clock is ahead of this device's, in milliseconds. */
let ahead = 0;

/** What the service says that it is now, as the `Date` of an answer that no cache has kept. */
export function noteServiceTime(date: string | null): void {
  const difference = Date.parse(date ?? '') - Date.now();
  if (Math.abs(difference - ahead) >= NOTICEABLE) ahead = difference;
}

/** The time on the service's clock: all that it tells happened by that one, and this device's may be wrong. */
export const serviceTime = (): number => Date.now() + ahead;
