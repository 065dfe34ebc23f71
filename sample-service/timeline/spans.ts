/** A stretch of time in milliseconds since 1970; the end does not belong to it. */
export interface Span {
  from: number;
  /** Infinity as long as no end is in sight. */
  to: number;
}

/** Lists of spans are in order and don't touch one another. */
export type Spans = readonly Span[];

export const NEVER: Spans = [];
export const ALWAYS = Number.POSITIVE_INFINITY;

/** What either of them covers. */
export function joined(some: Spans, others: Spans): Spans {
  if (others.length === 0) return some;
  if (some.length === 0) return others;
  return inOrder([...some, ...others]);
}

export function inOrder(spans: Span[]): Spans {
  const found: Span[] = [];
  for (const span of spans.sort((a, b) => a.from - b.from)) {
    const last = found.at(-1);
    if (last && span.from <= last.to) {
      if (span.to > last.to) found[found.length - 1] = { from: last.from, to: span.to };
    } else found.push(span);
  }
  return found;
}

/** What is left of them outside the hole. */
export function without(spans: Spans, hole: Span): Spans {
  return spans.flatMap(({ from, to }) =>
    [
      { from, to: Math.min(to, hole.from) },
      { from: Math.max(from, hole.to), to },
    ].filter((part) => part.from < part.to),
  );
}

export function spanAt(spans: Spans, time: number): Span | undefined {
  for (const span of spans) if (span.from <= time && time < span.to) return span;
  return undefined;
}

/** What both of them cover. */
export const common = (some: Spans, others: Spans): Spans =>
  some.flatMap((one) =>
    others
      .map(({ from, to }) => ({ from: Math.max(from, one.from), to: Math.min(to, one.to) }))
      .filter(({ from, to }) => from < to),
  );
