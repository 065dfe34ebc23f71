import type { World } from '../core/records';
import type { SentAlert } from './alertsOf';
import { createOutageAlerts } from './outageAlerts';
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
function createSentAlerts(world: World): () => readonly SentAlert[] {
  const sent: SentAlert[] = [];
  const outageAlerts = createOutageAlerts(world);
  let seen = world.start;

  return () => {
    const period = { from: seen, to: world.now() };
    seen = period.to;
    const alerts = [...outageAlerts(period), ...valueAlerts(world.records, period.from, period.to)];
    sent.push(...alerts.sort((a, b) => a.at - b.at));
    return sent;
  };
}

export const records = { sentAlerts: createSentAlerts };
