export interface ConnectionPeriod {
  event: 'UP' | 'DOWN';
  /** When it began. */
  timestamp: string;
  /** It lasted so long that people were told. */
  alarm?: true;
}

interface ConnectionEvent {
  event: string;
  timestamp: string;
  device_id?: number | null;
}

const directions: Readonly<Record<string, ConnectionPeriod['event']>> = {
  CONNECTION_RECOVERED: 'UP',
  UP: 'UP',
  CONNECTION_LOST: 'DOWN',
  DOWN: 'DOWN',
};

/** Joins what happened to a site, the latest first, to the times when it was there or away. */
export function connectionPeriods(events: readonly ConnectionEvent[]): ConnectionPeriod[] {
  const periods: ConnectionPeriod[] = [];
  for (const { event, timestamp, device_id } of events) {
    const direction = Object.hasOwn(directions, event) ? directions[event] : undefined;
    if (!direction || device_id != null) continue;
    const alarm = event === 'DOWN' && ({ alarm: true } as const);
    const last = periods.at(-1);
    if (last?.event === direction) Object.assign(last, { timestamp, ...alarm });
    else periods.push({ event: direction, timestamp, ...alarm });
  }
  return periods;
}
