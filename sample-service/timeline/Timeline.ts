import { HOUR } from '../core/time';
import { placeOnSite } from '../devices/deviceIds';
import type { Plot } from './absences';
import { type Condition, findCondition, type Known } from './findCondition';
import { LINE } from './habits';
import { type Measure, measuredAt } from './measures';
import { Outages, type Place } from './Outages';
import { ALWAYS, common, NEVER, type Span, type Spans, spanAt } from './spans';

/** A site or a device, as its record is. */
export interface Watched {
  id: number;
  /** The site of a device. */
  agent_id?: number;
  creation_time?: string;
  first_seen_on?: string;
}

interface Absent {
  places: readonly number[];
  /** How many places were looked at. */
  count: number;
  asOf: number;
  until: number;
}

/**
 * What happens to the sites and their devices. It follows from the seed, the time and what people
 * did, so any moment can be asked for, the past as well as the present. All times here count
 * milliseconds since 1970.
 */
export class Timeline {
  private readonly outages: Outages;
  private readonly conditions = new Map<number, Known>();
  private readonly absent = new Map<number, Absent>();

  constructor(
    private readonly plot: Plot,
    private readonly now: () => number,
    private readonly placesOf: (siteId: number) => readonly Place[],
  ) {
    this.outages = new Outages(plot, placesOf);
  }

  conditionOf(thing: Watched, at = this.now()): Condition {
    return this.knownOf(thing, at);
  }

  /** When it was away: whole outages, the oldest first, as far as they touch the time asked for. */
  outagesOf(thing: Watched, from: number, to: number): Spans {
    return this.outagesSince(birthOf(thing), thing, from, to);
  }

  /** When it went away and came back, the latest first. */
  changesOf(thing: Watched, from: number, to = this.now()): { at: number; isUp: boolean }[] {
    const born = birthOf(thing);
    return this.outagesSince(born, thing, from, to)
      .flatMap((span) => [
        { at: span.from, isUp: false },
        { at: span.to, isUp: true },
      ])
      .filter(({ at }) => at > born && at >= from && at <= to)
      .reverse();
  }

  /**
   * Whether the service could know anything of it at that moment: it had been found, was there, and so
   * was its site. Whatever is measured, read or noticed goes by this.
   */
  isHeard(thing: Watched, at = this.now()): boolean {
    return at >= birthOf(thing) && this.silenceAt(thing, at) === undefined;
  }

  /**
   * Until when that was so: an offline site tells nothing of its devices. What has been silent ever
   * since was heard when it was found.
   */
  lastHeardOf(thing: Watched, at = this.now()): number {
    const silence = this.silenceAt(thing, at);
    if (!silence) return at;
    const born = birthOf(thing);
    return silence.from > born ? this.lastHeardOf(thing, silence.from - 1) : born;
  }

  /** What was measured on it; null where nothing could be. */
  valueOf(thing: Watched, measure: Measure, at = this.now()): number | null {
    return this.isHeard(thing, at) ? measuredAt(this.plot, keyOf(thing), measure, at) : null;
  }

  /** Which of a site's first places are away, also when nobody has looked at its devices yet. */
  absentAmong(site: Watched, count: number): readonly number[] {
    const at = this.now();
    let known = this.absent.get(site.id);
    if (!known || known.count < count || at < known.asOf || at >= known.until) {
      known = this.findAbsent(site, count, at);
      this.absent.set(site.id, known);
    }
    return known.places.length ? known.places.filter((place) => place < count) : known.places;
  }

  /** From now on, or in the time given, it is away, with all that hangs on it. */
  takeDown(thing: Watched, { from = this.now(), to = ALWAYS }: Partial<Span> = {}): void {
    this.outages.takeDown(keyOf(thing), { from, to });
    this.forget();
  }

  /** Ends the outage that it is in at that moment, unless something else keeps it away. */
  bringBack(thing: Watched, from = this.now()): void {
    const { id, agent_id } = thing;
    const place = agent_id === undefined ? undefined : this.placesOf(agent_id)[placeOnSite(id)];
    const habits = agent_id === undefined ? LINE : (place?.habits ?? []);
    this.outages.bringBack(keyOf(thing), habits, from);
    this.forget();
  }

  private silenceAt(thing: Watched, at: number): Span | undefined {
    const own = this.outagesOf(thing, at, at)[0];
    if (own || thing.agent_id === undefined) return own;
    return this.outagesOf({ id: thing.agent_id }, at, at)[0];
  }

  private forget(): void {
    this.conditions.clear();
    this.absent.clear();
  }

  private knownOf(thing: Watched, at: number): Known {
    const key = keyOf(thing);
    let known = this.conditions.get(key);
    if (!known || at < known.asOf || at >= known.until) {
      const born = birthOf(thing);
      known = findCondition((from, to) => this.outagesSince(born, thing, from, to), born, at);
      this.conditions.set(key, known);
    }
    return known;
  }

  private outagesSince(born: number, { id, agent_id }: Watched, start: number, to: number): Spans {
    const from = Math.max(born, start);
    const spans =
      agent_id === undefined
        ? this.outages.ofSite(id, from, to)
        : this.outages.seenOnPlace(agent_id, placeOnSite(id), from, to);
    const isOlder = spans[0] !== undefined && spans[0].from < born;
    return isOlder ? common(spans, [{ from: born, to: ALWAYS }]) : spans;
  }

  private findAbsent(site: Watched, count: number, at: number): Absent {
    const { isUp, until: siteUntil } = this.knownOf(site, at);
    const heard = this.lastHeardOf(site, at);
    const hour = heard - (heard % HOUR);
    const absent = { places: [] as number[], count, asOf: at, until: siteUntil };
    for (let place = 0; place < count; place++) {
      const spans = this.outages.onPlace(site.id, place, hour, hour + 2 * HOUR);
      if (spanAt(spans, heard)) absent.places.push(place);
      for (const { from, to } of isUp ? spans : NEVER) {
        const next = from > at ? from : to;
        if (next > at) absent.until = Math.min(absent.until, next);
      }
    }
    return absent;
  }
}

/** Sites and devices may have the same number. */
const keyOf = ({ id, agent_id }: Watched): number => (agent_id === undefined ? -id : id);

const birthOf = ({ first_seen_on, creation_time }: Watched): number =>
  Date.parse(first_seen_on ?? creation_time ?? '') || 0;
