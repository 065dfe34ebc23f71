export type Figures = Record<string, string | number> & { id: number };

export const ROWS = 10_000;
export const COLUMNS = Array.from({ length: 60 }, (_, at) => `value${at}`);

const words = ['Core switch', 'Edge gateway', 'Ward printer', 'Backup server', 'Yard camera'];

/** Names and figures in turns, in no order. */
export function makeRows(): Figures[] {
  return Array.from({ length: ROWS }, (_, id) => {
    const row: Figures = { id };
    COLUMNS.forEach((column, at) => {
      const number = (id * (7919 + at * 104_729)) % 10_007;
      row[column] = at % 3 === 0 ? `${words[number % words.length]} ${number}` : number / 10;
    });
    return row;
  });
}

let changes = 0;

/** What a poll brings: a hundred rows differ, the first by name among them; the others are the same objects. */
export function changeRows(rows: readonly Figures[]): Figures[] {
  changes++;
  return rows.map((row) =>
    String(row.value0).endsWith('03') || String(row.value0).endsWith(' 3')
      ? { ...row, value1: changes }
      : row,
  );
}
