import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { gracePeriodOf } from '../devices/gracePeriod';
import type { Site } from '../sites/sites.records';
import { SITE_PATIENCE } from '../timeline/addressEvents';
import { ALWAYS, type Span, spanAt } from '../timeline/spans';
import { type AlertEvent, alertsOf, type SentAlert } from './alertsOf';

const DEVICE_PATIENCE = 30_000;

/** After which time an outage counts, in milliseconds. */
export const patienceWith = (thing: Site | Device): number =>
  'agent_id' in thing ? (gracePeriodOf(thing) ?? DEVICE_PATIENCE) : SITE_PATIENCE;

/** What has become of an outage: whether it was told, and whether its end was looked at. */
interface Story {
  isTold?: boolean;
  isOver?: boolean;
}

/**
 * When outages are told. One that is over before it counts is no news, and neither is its end. A snooze
 * puts an outage off: who still has it afterwards is told then. While the alerts of a site are off,
 * nothing is kept for later.
 */
export function createOutageAlerts({ records, start }: World) {
  const { timeline } = records;
  const stories = new Map<string, Story>();

  const eventsOf = (thing: Site | Device, { from, to }: Span): AlertEvent[] => {
    const isDevice = 'agent_id' in thing;
    const site = isDevice ? records.sites.get(thing.agent_id) : thing;
    if (!site) return [];
    const quietUntil = site.settings.quietUntil ?? 0;

    /** The first moment at which somebody could be told. */
    const tellingOf = (outage: Span): number => {
      const due = Math.max(outage.from + patienceWith(thing), quietUntil);
      if (!isDevice || due > to) return due;
      const blind = spanAt(timeline.outagesOf(site, due, due), due);
      // A gateway that took its site along is known to be the reason.
      return blind && blind.from !== outage.from ? blind.to : due;
    };

    return timeline.outagesOf(thing, from, to).flatMap((outage) => {
      const key = `${isDevice} ${thing.id} ${outage.from}`;
      const known = stories.get(key);
      const story = known ?? {};
      const events: AlertEvent[] = [];
      if (story.isTold === undefined) {
        const at = tellingOf(outage);
        if (at <= to && at < outage.to) {
          story.isTold = true;
          // Before the service began somebody else told it.
          if (known || at >= start) events.push({ thing, isUp: false, at: Math.max(at, from) });
        } else if (quietUntil === ALWAYS && outage.from + patienceWith(thing) <= to) {
          story.isTold = false;
        }
      }
      if (outage.to <= to && !story.isOver) {
        story.isOver = true;
        if (story.isTold && outage.to >= quietUntil) {
          events.push({ thing, isUp: true, at: outage.to });
        }
      }
      stories.set(key, story);
      return events;
    });
  };

  return (period: Span): SentAlert[] =>
    [...records.sites.values(), ...records.devices.made()]
      .flatMap((thing) => eventsOf(thing, period))
      .flatMap((event) => alertsOf(records, event));
}
