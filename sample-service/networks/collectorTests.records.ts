import type { World } from '../core/records';

interface CollectorTests {
  /** Sites whose collector is measuring; it does one thing at a time. */
  running: Set<number>;
  /** Milliseconds that a speed test takes, and each packet of a route analysis. */
  speed: number;
  packet: number;
}

declare module '../core/records' {
  interface Records {
    collectorTests: CollectorTests;
  }
}

export const records = {
  collectorTests: ({ isCalm }: World): CollectorTests => ({
    running: new Set(),
    speed: isCalm ? 0 : 24_000,
    packet: isCalm ? 0 : 1000,
  }),
};
