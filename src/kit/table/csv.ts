import { type Column, textOf } from './column';

/** Spreadsheets run a text that begins like this as a formula, and names come from the network. */
const FORMULA = /^[=+\-@]/;
/** "-12.5 dBm" is none, nor is the "-" of an empty cell. */
const FIGURE = /^[+-]?\d[\d.,]*( ?[\p{L}%°/]+)*$/u;

function field(text: string): string {
  const safe = FORMULA.test(text) && text !== '-' && !FIGURE.test(text) ? `'${text}` : text;
  return /[",\r\n]/.test(safe) ? `"${safe.replaceAll('"', '""')}"` : safe;
}

/** A line with the names of the columns and one for each row, with what people read in its cells. */
export function toCsv<Row>(columns: readonly Column<Row>[], rows: readonly Row[]): string {
  const exported = columns.filter((column) => column.value && column.export !== false);
  const header = exported.map(({ label, title }) => label ?? title);
  const lines = rows.map((row) =>
    exported.map((column) =>
      typeof column.export === 'function' ? column.export(row) : textOf(column, row),
    ),
  );
  return [header, ...lines].map((line) => line.map(field).join(',')).join('\r\n');
}
