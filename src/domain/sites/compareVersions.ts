/**
 * -1 when the first version is newer, 1 when the second is. A release counts as older than a beta of
 * the same numbers.
 */
export function compareVersions(first?: string | null, second?: string | null): -1 | 0 | 1 {
  const [numbers = [], beta] = partsOf(first);
  const [others = [], otherBeta] = partsOf(second);
  for (const [index, number] of numbers.entries()) {
    const order = compare(number, others[index] ?? Number.NaN);
    if (order !== 0) return order;
  }
  return compare(beta, otherBeta);
}

function partsOf(version: string | null | undefined): [numbers: number[], beta: number] {
  // Some collectors tell theirs as a number.
  const [numbers = '', suffix = 'b0'] = String(version ?? '').split('-');
  return [numbers.split('.').map((part) => Number.parseInt(part, 10)), Number(suffix.slice(1))];
}

/** What can't be read as a number is neither newer nor older. */
const compare = (a: number, b: number) => (a > b ? -1 : a < b ? 1 : 0);
