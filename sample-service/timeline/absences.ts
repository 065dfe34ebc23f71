import { roll } from './roll';
import type { Span, Spans } from './spans';

/** What the story of a service follows from. */
export interface Plot {
  seed: number;
  /** When the service began to answer: the story goes on from the same point at each start. */
  start: number;
  /** From the start on nothing changes by itself. */
  isCalm: boolean;
}

/** How often something is away, and for how long; all times in milliseconds. */
export interface Habit {
  /** At most once in each stretch of this length. */
  every: number;
  chance: number;
  /** Short absences are more common than long ones. */
  shortest: number;
  longest: number;
  /** How often it comes and goes before it stays. */
  flaps?: number;
  /** A few things fail again and again, most hardly ever. */
  isFault?: boolean;
}

// Numbers that no turn reaches.
const PHASE = 1e9;
const FRAILTY = 1e9 + 1;

/** When something with this habit was away, as far as it touches the time asked for. */
export function absences(
  { seed, start, isCalm }: Plot,
  habit: Habit,
  thing: number,
  from: number,
  to: number,
): Spans {
  const { every, isFault } = habit;
  const own = seed + Math.floor(every / 60_000);
  const first = start + roll(own, thing, PHASE) * every;
  const chance = habit.chance * (isFault ? 3 * roll(own, thing, FRAILTY) ** 2 : 1);
  const end = isCalm ? start : Number.POSITIVE_INFINITY;
  const last = Math.floor((Math.min(to, end) - first) / every);
  const found: Span[] = [];
  for (let turn = Math.floor((Math.min(from, end) - first) / every); turn <= last; turn++) {
    if (roll(own, thing, turn * 3) >= chance) continue;
    const span = absence(habit, own, thing, turn, first + turn * every);
    for (const part of habit.flaps ? flap(span, habit.flaps) : [span]) {
      if (part.from > end) continue;
      if (part.to > end) part.to = Number.POSITIVE_INFINITY;
      if (part.from <= to && part.to > from) found.push(part);
    }
  }
  return found;
}

/** Never up to the ends of its stretch: no other stretch has to be looked at, and none is touched. */
function absence(habit: Habit, own: number, thing: number, turn: number, begin: number): Span {
  const { every, shortest, longest } = habit;
  const share = roll(own, thing, turn * 3 + 1);
  const length = shortest + (longest - shortest) * share * share * share;
  const from = Math.round(begin + roll(own, thing, turn * 3 + 2) * (every - length - 2));
  return { from, to: Math.round(from + length) };
}

function flap({ from, to }: Span, times: number): Span[] {
  const part = (to - from) / (2 * times - 1);
  return Array.from({ length: times }, (_, index) => ({
    from: Math.round(from + 2 * index * part),
    to: Math.round(from + (2 * index + 1) * part),
  }));
}
