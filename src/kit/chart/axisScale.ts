import { isNumeric } from '../values/isNumeric';

type Range = [min: number, max: number];

const MOST_TICKS = 5;
const PERCENTAGE_STEP = 25;

/** What a value axis shows of values between two extremes: a fifth more, up to the next round value. */
export function axisRange(
  lowest: number,
  highest: number,
  unit: string | undefined,
  leastStep = 0,
): Range {
  if (unit === '%') return [0, 100];
  if (lowest === 0 && highest === 0) return [0, 1];
  const min = Math.min(lowest, Math.trunc(lowest - Math.abs(lowest) * 0.2));
  const max = Math.max(highest, Math.trunc(highest + Math.abs(highest) * 0.2));
  const step = tickStep(min, max, unit, MOST_TICKS, leastStep);
  return [Math.floor(min / step) * step, Math.ceil(max / step) * step];
}

/** The values that get a line and a text. What is counted has a `leastStep` of 1. */
export function ticksBetween(
  min: number,
  max: number,
  unit: string | undefined,
  most = MOST_TICKS,
  leastStep = 0,
): number[] {
  const step = tickStep(min, max, unit, most, leastStep);
  const first = Math.ceil(min / step - 1e-9);
  const count = Math.floor(max / step + 1e-9) - first + 1;
  return Array.from({ length: count }, (_, index) => (first + index) * step);
}

/** Round in the way that the unit is read: 20, 500, or 256 KiB. */
function tickStep(min: number, max: number, unit = '', most: number, leastStep: number): number {
  if (unit === '%' && max - min === 100 && most === MOST_TICKS) return PERCENTAGE_STEP;
  const least = (max - min) / (most - 1);
  const base = /^([Bb]ytes?|B)(\/s)?$/.test(unit) ? 1024 : 1000;
  const larger = least < 1 ? 1 : base ** Math.floor(Math.log(least) / Math.log(base));
  const power = 10 ** Math.floor(Math.log10(least / larger));
  const step = [1, 2, 5, 10].find((factor) => factor * power >= least / larger - 1e-9) ?? 10;
  return Math.max(step * power * larger, leastStep);
}

/** A value beside its axis: short, with at most one decimal. */
export function tickText(
  value: number,
  unit: string | undefined,
  parse: (value: number, unit: string | undefined) => string,
): string {
  const [number = '', itsUnit] = parse(Number(value.toFixed(2)), unit)
    .replace(',', '')
    .split(' ');
  const short = isNumeric(number) ? Number(Number(number).toFixed(1)) : number;
  return itsUnit ? `${short} ${itsUnit}` : String(short);
}
