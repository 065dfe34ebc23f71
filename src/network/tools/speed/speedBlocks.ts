export interface SpeedBlock {
  /** The first block of a speed has an icon instead. */
  label: string | undefined;
  /** Its width among the others. */
  grow: number;
  filled: boolean;
  /** The value lies in it. */
  current: boolean;
}

/** Places a speed among ascending limits: everything up to it is filled, and the blocks grow. */
export function speedBlocks(
  limits: readonly number[],
  labels: readonly string[],
  value: number,
): SpeedBlock[] {
  return [Number.NEGATIVE_INFINITY, ...limits].map((above, place) => ({
    label: place === 0 ? undefined : labels[place - 1],
    grow: place + 1,
    filled: place === 0 || value > above,
    current: value > above && value <= (limits[place] ?? Number.POSITIVE_INFINITY),
  }));
}

/** Places a delay among descending limits: only its own block is filled. */
export function delayBlocks(
  limits: readonly number[],
  labels: readonly string[],
  value: number,
): SpeedBlock[] {
  return [...limits, Number.NEGATIVE_INFINITY].map((above, place) => {
    const current = value > above && value <= (limits[place - 1] ?? Number.POSITIVE_INFINITY);
    return { label: labels[place], grow: 1, filled: current, current };
  });
}
