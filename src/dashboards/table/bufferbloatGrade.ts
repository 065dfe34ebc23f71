/**
 * Turns a slowdown in milliseconds into a grade and a badge colour by taking the first bound above
 * it.
 */
type Variant = 'success' | 'warning' | 'negative';

interface GradeResult {
  grade?: string;
  badgeColor?: Variant;
}

/** Milliseconds that a line gets slower under load, each grade below its bound. */
const GRADES: readonly [below: number, grade: string, badgeColor: Variant][] = [
  [5, 'A+', 'success'],
  [30, 'A', 'success'],
  [60, 'B', 'success'],
  [200, 'C', 'warning'],
  [400, 'D', 'negative'],
  [Number.POSITIVE_INFINITY, 'F', 'negative'],
];

export function bufferbloatGradeMapper(value: string | null | undefined): GradeResult {
  const slowdown = Number.parseInt(value ?? '', 10);
  // The bounds must stay in rising order, as the first match wins: "29.9" is read as 29 and gets
  // A, "30" gets B. NaN from missing text is below none and gives `{}`.
  const found = GRADES.find(([below]) => slowdown < below);
  return found ? { grade: found[1], badgeColor: found[2] } : {};
}
