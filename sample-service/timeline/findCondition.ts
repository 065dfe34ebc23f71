import { HOUR } from '../core/time';
import type { Spans } from './spans';

export interface Condition {
  isUp: boolean;
  since: number;
  /** How often it went away or came back in the last seven days. */
  changes: number;
}

export interface Known extends Condition {
  asOf: number;
  /** It does not change before. */
  until: number;
}

const WEEK = 168 * HOUR;

/** How something is at a moment, told by its outages, of which the latest are looked at first. */
export function findCondition(
  outagesOf: (from: number, to: number) => Spans,
  born: number,
  at: number,
): Known {
  // Whatever is asked about in the same hour can share what is found out about its surroundings.
  const hour = at - (at % HOUR);
  for (let reach = WEEK; ; reach *= 16) {
    const from = Math.max(born, hour - reach);
    const known = { isUp: true, since: born, changes: 0, asOf: at, until: at + HOUR };
    for (const outage of outagesOf(from, hour + 2 * HOUR)) {
      pass(known, outage.from, false);
      pass(known, outage.to, true);
    }
    // What began before the time looked at may have begun even earlier.
    if (known.since > from || from === born) return known;
  }
}

/** A moment at which it went away or came back, in their order. */
function pass(known: Known, time: number, isUp: boolean): void {
  if (time > known.asOf) known.until = Math.min(known.until, time);
  else {
    if (time > known.asOf - WEEK && time > known.since) known.changes++;
    known.isUp = isUp;
    known.since = time;
  }
}
