import { isNumeric } from './isNumeric';
import { BITS, BYTES } from './unitScales';

/** Scales a value to the unit that keeps it short. What is not a number comes back unchanged. */
export function humanFileSizeHelper<Value>(
  value: Value,
  units: readonly string[],
  base: number,
  decimals = 2,
  isTrimmed = false,
): Value | string {
  if (!isNumeric(value)) return value;
  const whole = Math.trunc(Number(value));
  if (whole === 0 || whole === 1) return `${whole} ${units[0]}`;
  let step = 0;
  for (let rest = whole; rest >= base && step < units.length - 1; rest /= base) step++;
  const text = (Number(value) / base ** step).toFixed(step === 0 ? 0 : decimals);
  return `${isTrimmed ? Number(text) : text} ${units[step]}`;
}

/** "1.50 KiB" */
export function humanFileSize<Value>(value: Value): Value | string {
  return humanFileSizeHelper(value, BYTES, 1024);
}

/** "2 Kb" */
export function humanFileBitRate<Value>(
  value: Value,
  decimals = 0,
  isTrimmed = false,
): Value | string {
  return humanFileSizeHelper(value, BITS, 1000, decimals, isTrimmed);
}
