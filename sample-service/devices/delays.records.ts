export interface DelayThresholds {
  /** Milliseconds. */
  latency: number;
  packet_loss_percentage: number;
}

declare module '../core/records' {
  interface Records {
    /** From when on a device counts as slow, by device; most people never set it. */
    delayThresholds: Map<number, DelayThresholds>;
  }
}

export const records = { delayThresholds: () => new Map<number, DelayThresholds>() };
