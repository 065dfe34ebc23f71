import type { DiffRow } from './differences';
import type { Line } from './pairLines';

export interface Cell {
  line?: Line | undefined;
  kind: 'same' | 'gone' | 'new';
  /** What became of it, or what it was: only the words that differ are marked. */
  partner?: string | undefined;
}

export type DrawnRow =
  { key: number; heading: number; cells?: never } | { key: number; heading?: never; cells: Cell[] };

/** Two columns, or one with the old line above the new one. */
export function drawnRows(rows: readonly DiffRow[], isInOneColumn: boolean): DrawnRow[] {
  const drawn = rows.flatMap((row): (number | Cell[])[] => {
    if (row.heading !== undefined) return [row.heading];
    const { before, after, isChanged } = row;
    const cells: [Cell, Cell] = isChanged
      ? [
          { line: before, kind: 'gone', partner: after?.text },
          { line: after, kind: 'new', partner: before?.text },
        ]
      : [
          { line: before, kind: 'same' },
          { line: after, kind: 'same' },
        ];
    if (!isInOneColumn) return [cells];
    return (isChanged ? cells : cells.slice(0, 1)).filter(({ line }) => line).map((cell) => [cell]);
  });
  return drawn.map((row, key) =>
    typeof row === 'number' ? { key, heading: row } : { key, cells: row },
  );
}

/** One text alone, as it is. */
export const plainRows = (text: string): DrawnRow[] =>
  text
    .replace(/\n$/, '')
    .split('\n')
    .map((line, index) => ({
      key: index,
      cells: [{ line: { number: index + 1, text: line }, kind: 'same' }],
    }));
