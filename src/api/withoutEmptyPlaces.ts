/** Most answers have no list with an empty place, and are never looked through for one. */
const EMPTY_PLACE = /[[,]\s*null\s*[,\]]/;

/**
 * Lists of records hold no `null`, so that no screen has to expect one. Series of numbers keep theirs, also
 * where the numbers travel as texts: there it is a gap in time. Calls back with how many were taken out, if
 * any were.
 */
export function withoutEmptyPlaces(
  answer: unknown,
  text: string,
  onTaken: (count: number) => void,
): unknown {
  const count = EMPTY_PLACE.test(text) ? takeOut(answer) : 0;
  if (count > 0) onTaken(count);
  return answer;
}

function takeOut(value: unknown): number {
  if (typeof value !== 'object' || value === null) return 0;
  let count = 0;
  if (Array.isArray(value) && !isNumber(value.find(isThere))) {
    const there = value.filter(isThere);
    count = value.length - there.length;
    for (const [place, entry] of there.entries()) value[place] = entry;
    value.length = there.length;
  }
  for (const part of Object.values(value)) count += takeOut(part);
  return count;
}

const isNumber = (entry: unknown) =>
  typeof entry === 'number' || (typeof entry === 'string' && /^-?\d+(\.\d+)?$/.test(entry));

const isThere = (entry: unknown) => entry !== null;
