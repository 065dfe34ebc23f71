import type { Column } from './column';

/** Spreadsheets run a text that begins like this as a formula, and names come from the network. */
const FORMULA = /^"*[=+\-@]/;
/** Programs that separate by semicolon or tab take what follows one for a field of its own. */
const PIECES = /[^;\t\r\n]+/g;
/**
 * "-12.5 dBm" is none, nor is the "-" of an empty cell. Each letter fits in one way only: a long name that
 * begins like a figure would be tried for ever.
 */
const FIGURE = /^[+-]?\d[\d.,]*(?: ?[\p{L}%°/])*$/u;
/** Spreadsheets take a file without it for one in their own old alphabet. */
const BYTE_ORDER_MARK = '\uFEFF';

const guard = (piece: string): string =>
  FORMULA.test(piece) && piece !== '-' && !FIGURE.test(piece) ? `'${piece}` : piece;

function field(text: string): string {
  // What was not measured has the plain sign: few programs know the one that screens show.
  if (text === '–') return '-';
  // A "-" or a figure is harmless alone, and begins a formula that goes on behind a line break.
  const safe = guard(text.replace(PIECES, guard));
  return /[",\r\n]/.test(safe) ? `"${safe.replaceAll('"', '""')}"` : safe;
}

interface Texts {
  columns: readonly Pick<Column<never>, 'title' | 'label'>[];
  data: readonly string[][];
}

/** A line with the names of the columns and one for each row. */
export const toCsv = ({ columns, data }: Texts): string =>
  [columns.map(({ label, title }) => label ?? title), ...data]
    .map((line) => line.map(field).join(','))
    .join('\r\n');

export const csvFile = (table: Texts) =>
  new Blob([BYTE_ORDER_MARK, toCsv(table)], { type: 'text/csv' });
