interface Limits {
  min?: Date | undefined;
  max?: Date | undefined;
}

/** A chosen day at the time of day that was there before, as far as the limits let it. */
export function withTimeOf(before: Date | undefined, day: Date, { min, max }: Limits): Date {
  const time = new Date(day);
  if (before) {
    time.setHours(
      before.getHours(),
      before.getMinutes(),
      before.getSeconds(),
      before.getMilliseconds(),
    );
  }
  if (min && time < min) return min;
  return max && time > max ? max : time;
}
