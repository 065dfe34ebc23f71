import type { Context } from 'hono';

/** Leaves out, with a word in the log, what can't be read: one broken record doesn't take a list along. */
export function readEach<Row, Result>(
  rows: Iterable<Row>,
  read: (row: Row) => Result | readonly Result[],
): Result[] {
  return [...rows].flatMap((row) => {
    try {
      return read(row);
    } catch (error) {
      console.error('A broken record is missing from a list', error);
      return [];
    }
  });
}

/** Much of a record is worked out only while it is written. */
export const answerList = (c: Context, rows: Iterable<unknown>): Response => {
  const texts = readEach(rows, (row) => JSON.stringify(row));
  return c.body(`[${texts.join()}]`, 200, { 'Content-Type': 'application/json' });
};
