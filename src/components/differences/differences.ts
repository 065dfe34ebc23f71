import { structuredPatch } from 'diff';
import { type Line, pairLines } from './pairLines';
import { unixLines } from './unixLines';

/**
 * What stands beside each other: an unchanged line on both sides, or a changed one with its successor, if it
 * has one. Where lines were left out, a heading tells which one comes next.
 */
export type DiffRow =
  { heading: number } | { heading?: never; before?: Line; after?: Line; isChanged: boolean };

/** Shorter texts show whole, of others only what is around a change. */
const SHORT = 500;
const CONTEXT = 3;
/** Two texts with nothing in common would keep a processor busy for minutes. */
const PATIENCE = 10_000;

/** Nothing when it would take too long. */
export function differences(before: string, after: string): DiffRow[] | undefined {
  const length = Math.max(before.length, after.length);
  const isShort = length <= SHORT;
  const patch = structuredPatch('', '', unixLines(before), unixLines(after), '', '', {
    context: isShort ? length : CONTEXT,
    timeout: PATIENCE,
  });
  return patch?.hunks.flatMap(({ oldStart, newStart, lines }) => [
    ...(isShort ? [] : [{ heading: oldStart }]),
    ...rowsOf(lines, oldStart, newStart),
  ]);
}

/** A line begins with what became of it: "-" is gone, "+" is new, " " stayed. */
function rowsOf(lines: readonly string[], oldStart: number, newStart: number): DiffRow[] {
  const rows: DiffRow[] = [];
  let removed: Line[] = [];
  let added: Line[] = [];
  let [oldLine, newLine] = [oldStart, newStart];
  const endBlock = () => {
    for (const pair of pairLines(removed, added)) rows.push({ ...pair, isChanged: true });
    [removed, added] = [[], []];
  };
  for (const line of lines) {
    const text = line.slice(1);
    if (line[0] === '-') removed.push({ number: oldLine++, text });
    if (line[0] === '+') added.push({ number: newLine++, text });
    if (line[0] !== ' ') continue;
    endBlock();
    const before = { number: oldLine++, text };
    rows.push({ before, after: { number: newLine++, text }, isChanged: false });
  }
  endBlock();
  return rows;
}
