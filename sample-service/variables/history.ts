import { READ_EVERY } from './reading';
import type { Variable } from './variables.records';

interface Point {
  timestamp: string;
  value: string;
}

/** Long periods are told in less detail. */
const MOST = 1500;

/** What a variable was in a period, the latest first. */
export function pointsOf(variable: Variable, from: number, to: number): Point[] {
  if (variable.save_history === 'NEVER' || !(from < to)) return [];
  const step = Math.ceil((to - from) / MOST / READ_EVERY) * READ_EVERY;
  const points: Point[] = [];
  for (let at = Math.ceil(from / step) * step; at <= to; at += step) {
    const value = variable.valueAt(at);
    const isKept = variable.save_history === 'ALWAYS' || value !== points.at(-1)?.value;
    if (value !== null && isKept) points.push({ timestamp: new Date(at).toISOString(), value });
  }
  return points.reverse();
}
