export interface SpeedBlock {
  /** The first block of a speed has an icon instead. */
  label: string | undefined;
  /** The width of the block in proportion to the others. */
  grow: number;
  filled: boolean;
  /** The value lies in it. */
  current: boolean;
}

/** A speed among ascending limits: all up to it is filled, the blocks grow. Without one they are empty. */
export function speedBlocks(
  limits: readonly number[],
  labels: readonly string[],
  value = Number.NEGATIVE_INFINITY,
): SpeedBlock[] {
  return [Number.NEGATIVE_INFINITY, ...limits].map((above, place) => ({
    label: place === 0 ? undefined : labels[place - 1],
    grow: place + 1,
    filled: value > above,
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
