import { deviceAt } from '../devices/deviceIds';
import { absences, type Habit, type Plot } from './absences';
import { LINE } from './habits';
import {
  ALWAYS,
  common,
  inOrder,
  joined,
  NEVER,
  type Span,
  type Spans,
  spanAt,
  without,
} from './spans';

/** A place on a site's network. */
export interface Place {
  habits: readonly Habit[];
  /** The place of what it hangs on. */
  host: number | undefined;
  isGateway: boolean;
}

/** What was done to a site or a device; it holds over what would have happened. */
interface Deed extends Span {
  isUp: boolean;
}

/** When sites and the things on their places were away: whole outages, the oldest first. */
export class Outages {
  /** By device; a site stands under its id with a minus, as the numbers may be the same. */
  private readonly deeds = new Map<number, Deed[]>();
  /** Of lines and hosts, which are asked about for each thing behind them. */
  private shared = { from: 0, to: 0, found: new Map<number, Spans>() };

  constructor(
    private readonly plot: Plot,
    private readonly placesOf: (siteId: number) => readonly Place[],
  ) {}

  ofSite(siteId: number, from: number, to: number): Spans {
    const line = this.ofLine(siteId, from, to);
    // The first gateway fails only by what people do to it.
    if (!this.deeds.has(deviceAt(siteId, 0))) return line;
    let unreachable: Spans = [{ from: -ALWAYS, to: ALWAYS }];
    for (const [place, { isGateway }] of this.placesOf(siteId).entries()) {
      if (isGateway) unreachable = common(unreachable, this.onPlace(siteId, place, from, to));
    }
    return joined(line, unreachable);
  }

  private ofLine(siteId: number, from: number, to: number): Spans {
    return this.own(-siteId, LINE, from, to);
  }

  /** Its own outages and those of what it hangs on. */
  onPlace(siteId: number, place: number, from: number, to: number): Spans {
    const { habits = [], host } = this.placesOf(siteId)[place] ?? {};
    const key = deviceAt(siteId, place);
    const own = this.own(key, habits, from, to);
    if (host === undefined) return own;
    const hostKey = deviceAt(siteId, host);
    return joined(
      own,
      this.once(hostKey, from, to, () => this.onPlace(siteId, host, from, to)),
    );
  }

  private once(key: number, from: number, to: number, find: () => Spans): Spans {
    if (this.shared.from !== from || this.shared.to !== to) {
      this.shared = { from, to, found: new Map() };
    }
    const { found } = this.shared;
    const spans = found.get(key) ?? find();
    found.set(key, spans);
    return spans;
  }

  /** As the service sees them: what changes on an offline site shows once the site is back. */
  seenOnPlace(siteId: number, place: number, from: number, to: number): Spans {
    // A gateway that took its site down is known to be the reason.
    const isGateway = this.placesOf(siteId)[place]?.isGateway;
    const blind = isGateway
      ? this.ofLine(siteId, from, to)
      : this.once(-siteId, from, to, () => this.ofSite(siteId, from, to));
    if (blind.length === 0) return this.onPlace(siteId, place, from, to);
    const spans = this.onPlace(siteId, place, Math.min(from, blind[0]?.from ?? from), to);
    const isSeenAtOnce = (span: Span) =>
      span.to > from && !spanAt(blind, span.from) && !spanAt(blind, span.to);
    if (spans.every(isSeenAtOnce)) return spans;
    const seen = (time: number) => spanAt(blind, time)?.to ?? time;
    return inOrder(
      spans
        .map((span) => ({ from: seen(span.from), to: seen(span.to) }))
        .filter((span) => span.from < span.to && span.from <= to && span.to > from),
    );
  }

  takeDown(key: number, span: Span): void {
    this.shared.found.clear();
    this.deeds.set(key, [...(this.deeds.get(key) ?? []), { ...span, isUp: false }]);
  }

  /** Ends what keeps it away at that moment. */
  bringBack(key: number, habits: readonly Habit[], from: number): void {
    const deeds = (this.deeds.get(key) ?? []).map((deed) =>
      !deed.isUp && spanAt([deed], from) ? { ...deed, to: from } : deed,
    );
    this.deeds.set(key, deeds);
    this.shared.found.clear();
    const outage = spanAt(this.own(key, habits, from, from), from);
    if (outage) deeds.push({ from, to: outage.to, isUp: true });
  }

  private own(key: number, habits: readonly Habit[], from: number, to: number): Spans {
    let spans = NEVER;
    for (const habit of habits) spans = joined(spans, absences(this.plot, habit, key, from, to));
    for (const deed of this.deeds.get(key) ?? []) {
      if (deed.isUp) spans = without(spans, deed);
      else if (deed.from <= to && deed.to > from) spans = joined(spans, [deed]);
    }
    return spans;
  }
}
