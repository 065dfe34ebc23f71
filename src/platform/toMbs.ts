/** Bits a second as megabits: two decimals below 100, one from there on. */
export function toMbs<Missing extends null | undefined>(
  bits: number | Missing,
): string | 0 | Missing {
  if (!bits) return bits as 0 | Missing;
  const megabits = bits / 1_000_000;
  return megabits.toFixed(megabits >= 100 ? 1 : 2);
}
