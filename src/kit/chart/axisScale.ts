import { humanFileSizeHelper } from '../values/humanFileSize';
import { isNumeric } from '../values/isNumeric';
import { unitParser } from '../values/unitParser';
import { BITS, BYTES } from '../values/unitScales';

type Range = [min: number, max: number];

const MOST_TICKS = 5;
const PERCENTAGE_STEP = 25;

/** What a duration is counted in, in seconds. Months and years are not all of the same length. */
const SPANS = { Day: 86_400, Hour: 3600, Minute: 60, Second: 1 };
const isDuration = (unit: string | undefined) => /^(seconds?|Second)$/.test(unit ?? '');

const isBytes = (unit = '') => /^(bytes?|Bytes|B|byte\/s|B\/s)$/.test(unit);
const isBits = (unit = '') => /^b(it)?(\/s)?$/.test(unit);

/** What a value axis shows of values between two extremes: a fifth more, up to the next round value. */
export function axisRange(
  lowest: number,
  highest: number,
  unit: string | undefined,
  leastStep = 0,
): Range {
  if (unit === '%' && lowest >= 0 && highest <= 100) return [0, 100];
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

/** Round in the way that the unit is read: 20, 500, 256 KiB, or 2 hours. */
function tickStep(min: number, max: number, unit = '', most: number, leastStep: number): number {
  if (unit === '%' && max - min === 100 && most === MOST_TICKS) return PERCENTAGE_STEP;
  const least = (max - min) / (most - 1);
  const base = isBytes(unit) ? 1024 : 1000;
  const spans = isDuration(unit) ? Object.values(SPANS) : [];
  const larger =
    least < 1
      ? 1
      : (spans.find((span) => span <= least) ??
        base ** Math.floor(Math.log(least) / Math.log(base)));
  const power = 10 ** Math.floor(Math.log10(least / larger));
  const factors = spans.length > 0 ? [1, 2, 3, 6, 10] : [1, 2, 5, 10];
  const count = power * (factors.find((factor) => factor * power >= least / larger - 1e-9) ?? 10);
  // After 500 KiB comes a MiB, not 1000 KiB.
  const step = count >= 1000 && spans.length === 0 ? base : count;
  // After 30 minutes comes an hour, and after 20 hours a day.
  const next = spans[spans.indexOf(larger) - 1] ?? Number.POSITIVE_INFINITY;
  // Nobody reads of half a byte.
  const smallest = isBytes(unit) || isBits(unit) ? 1 : leastStep;
  return Math.max(Math.min(step * larger, next), smallest);
}

type Parse = (value: number, unit: string | undefined) => string;

/** Decimals that no chart needs more of. */
const MOST_DECIMALS = 12;

/** The values beside an axis: short, but with as many decimals as tell them apart. */
export function tickTexts(
  ticks: readonly number[],
  unit: string | undefined,
  parse?: Parse,
): string[] {
  const [first = 0, second = first + 1] = ticks;
  const step = second - first;
  const needed = Math.min(Math.max(1, Math.ceil(-Math.log10(step) - 1e-9)), MOST_DECIMALS);
  if (isDuration(unit) && !parse) return durationTexts(ticks, step, needed);
  const isSize = !parse && (isBytes(unit) || isBits(unit));
  for (let decimals = needed; ; decimals++) {
    const texts = ticks.map((tick) =>
      isSize ? sizeText(tick, unit, decimals) : tickText(tick, unit, parse ?? unitParser, decimals),
    );
    if (new Set(texts).size === texts.length || decimals >= MOST_DECIMALS) return texts;
  }
}

function tickText(value: number, unit: string | undefined, parse: Parse, decimals: number): string {
  const [number = '', itsUnit] = parse(Number(value.toFixed(Math.max(decimals, 2))), unit)
    .replace(',', '')
    .split(' ');
  const short = isNumeric(number) ? Number(Number(number).toFixed(decimals)) : number;
  return itsUnit ? `${short} ${itsUnit}` : String(short);
}

/** Elsewhere a size has two decimals at most, which don't tell apart what people have zoomed into. */
function sizeText(value: number, unit = '', decimals: number): string {
  const [units, base] = isBytes(unit) ? ([BYTES, 1024] as const) : ([BITS, 1000] as const);
  const text = humanFileSizeHelper(value, units, base, decimals, true);
  return unit.endsWith('/s') ? `${text}/s` : String(text);
}

/** All in one unit: after "40 Days" comes "60 Days", not "1 Month". */
function durationTexts(ticks: readonly number[], step: number, decimals: number): string[] {
  const [word, span] = Object.entries(SPANS).find(([, span]) => step % span === 0) ?? ['Second', 1];
  return ticks.map((tick) => {
    const count = Number((tick / span).toFixed(decimals));
    return `${count} ${word}${count === 1 ? '' : 's'}`;
  });
}
