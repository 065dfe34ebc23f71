export interface Line {
  number: number;
  text: string;
}

interface Pair {
  before?: Line;
  after?: Line;
}

/** Lines that share fewer of their words are two things, not one that was changed. */
const ALIKE = 0.5;
/** Beyond that many comparisons lines are paired as they stand. */
const MOST = 10_000;

/** Puts each changed line beside the one that it became, in the order of both texts. */
export function pairLines(removed: readonly Line[], added: readonly Line[]): Pair[] {
  if (removed.length * added.length > MOST) return inOrder(removed, added);
  const words = { removed: removed.map(wordsOf), added: added.map(wordsOf) };
  const alike = removed.map((_, row) =>
    added.map((_, column) => likeness(words.removed[row] ?? [], words.added[column] ?? [])),
  );
  // best[i][j]: how well the lines from i and from j on go together.
  const best = Array.from({ length: removed.length + 1 }, () =>
    new Array<number>(added.length + 1).fill(0),
  );
  const at = (row: number, column: number) => best[row]?.[column] ?? 0;
  const paired = (row: number, column: number) => {
    const share = alike[row]?.[column] ?? 0;
    return share >= ALIKE ? share + at(row + 1, column + 1) : -1;
  };
  for (let row = removed.length - 1; row >= 0; row--) {
    for (let column = added.length - 1; column >= 0; column--) {
      (best[row] as number[])[column] = Math.max(
        at(row + 1, column),
        at(row, column + 1),
        paired(row, column),
      );
    }
  }

  const pairs: Pair[] = [];
  let [row, column] = [0, 0];
  while (row < removed.length || column < added.length) {
    const [before, after] = [removed[row], added[column]];
    if (before && after && paired(row, column) === at(row, column)) {
      pairs.push({ before, after });
      row++;
      column++;
    } else if (before && (!after || at(row + 1, column) === at(row, column))) {
      pairs.push({ before });
      row++;
    } else if (after) {
      pairs.push({ after });
      column++;
    }
  }
  return pairs;
}

const inOrder = (removed: readonly Line[], added: readonly Line[]): Pair[] =>
  Array.from({ length: Math.max(removed.length, added.length) }, (_, index) => ({
    ...(removed[index] && { before: removed[index] }),
    ...(added[index] && { after: added[index] }),
  }));

const wordsOf = ({ text }: Line): string[] => text.match(/[^\s.,:/]+/g) ?? [];

/** From 0, nothing in common, to 1. */
function likeness(some: readonly string[], others: readonly string[]): number {
  if (some.length + others.length === 0) return 1;
  const left = [...others];
  const shared = some.filter((word) => {
    const index = left.indexOf(word);
    if (index >= 0) left.splice(index, 1);
    return index >= 0;
  });
  return (2 * shared.length) / (some.length + others.length);
}
