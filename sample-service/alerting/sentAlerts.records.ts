import type { World } from '../core/records';
import { type AlertEvent, alertsOf, type SentAlert } from './alertsOf';
import { valueAlerts } from './valueAlerts';

declare module '../core/records' {
  interface Records {
    /** All that people were told until now, the oldest first. */
    sentAlerts(): readonly SentAlert[];
  }
}

/**
 * What happened since the last look is told by the settings as they are now; so the service also looks
 * before it changes any of them.
 */
function createSentAlerts({ records, now, start }: World): () => readonly SentAlert[] {
  const sent: SentAlert[] = [];
  const known = new Set<string>();
  let seen = start;

  const eventsSince = (from: number): AlertEvent[] =>
    [...records.sites.values(), ...records.devices.made()].flatMap((thing) =>
      records.timeline.changesOf(thing, from).map((change) => ({ ...change, thing })),
    );

  return () => {
    const from = seen;
    seen = now();
    const events = eventsSince(from).filter(({ thing, at, isUp }) => {
      const key = `${'agent_id' in thing ? 'device' : 'site'} ${thing.id} ${at} ${isUp}`;
      return !known.has(key) && known.add(key);
    });
    const alerts = events.flatMap((event) => alertsOf(records, event));
    sent.push(...[...alerts, ...valueAlerts(records, from, seen)].sort((a, b) => a.at - b.at));
    return sent;
  };
}

export const records = { sentAlerts: createSentAlerts };
