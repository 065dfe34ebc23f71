import { isFailure, isSilence, logFailure } from './failure';

interface Page<Row> {
  rows: Row[];
  /** How many there are on all pages. */
  count: number | undefined;
}

/**
 * All that a search finds, though one request may ask for a part of it only. Search services reach only so far,
 * often 10,000 records: what they refuse then does not take the others along.
 */
export async function everyPage<Row>(
  size: number,
  ask: (from: number) => Promise<Page<Row>>,
  /** So often the pages are read if others add or remove records meanwhile. */
  readings = 3,
): Promise<Row[]> {
  const all: Row[] = [];
  let from = 0;
  let total = 0;
  do {
    const { rows, count } = await ask(from).catch((error) => {
      if (from === 0 || !isFailure(error) || isSilence(error)) throw error;
      logFailure(`Only the first ${from} were given:`, error);
      return { rows: [], count: undefined };
    });
    // The rest has moved up or down, so one may stand on a page that was read before it came there.
    const hasMoved = from > 0 && count !== undefined && count !== total;
    if (hasMoved && readings > 1) return everyPage(size, ask, readings - 1);
    all.push(...rows);
    total = count ?? 0;
    from += size;
  } while (from < total);
  return all;
}
