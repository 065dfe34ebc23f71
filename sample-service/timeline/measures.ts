import { DAY, MINUTE } from '../core/time';
import type { Plot } from './absences';
import { roll } from './roll';

/** Something that is measured, and how it runs between its two ends. */
export interface Measure {
  name: string;
  low: number;
  high: number;
  /** Busy in the working hours or in the evening, or full every few weeks until somebody clears it. */
  rhythm?: 'WORK' | 'EVENING' | 'FILLING';
}

/** What is measured holds for some minutes. */
const STEP = 5 * MINUTE;

export function measuredAt(plot: Plot, thing: number, measure: Measure, at: number): number {
  const { name, low, high, rhythm } = measure;
  const time = plot.isCalm ? Math.min(at, plot.start) : at;
  const own = plot.seed + numberOf(name);
  // A quarter is the thing's own, a tenth changes from one measurement to the next.
  const level = roll(own, thing, 0);
  const noise = roll(own, thing, Math.floor((time - plot.start) / STEP));
  const load = rhythm === 'FILLING' ? fullness(plot, own, thing, time) : busyness(time, rhythm);
  return low + (high - low) * (0.25 * level + 0.65 * load + 0.1 * noise);
}

/** How busy people are at the hour; most sites are in Europe. */
function busyness(time: number, rhythm: Measure['rhythm']): number {
  if (!rhythm) return 0.3;
  const hour = (time % DAY) / (60 * MINUTE);
  const peak = rhythm === 'WORK' ? 11 : 19;
  return Math.exp(-(((hour - peak) / 3) ** 2));
}

function fullness({ start }: Plot, own: number, thing: number, time: number): number {
  const length = (14 + 30 * roll(own, thing, 1)) * DAY;
  const share = (time - start) / length + roll(own, thing, 2);
  return share - Math.floor(share);
}

function numberOf(name: string): number {
  let number = 0;
  for (let i = 0; i < name.length; i++) number = (Math.imul(number, 31) + name.charCodeAt(i)) | 0;
  return number;
}
