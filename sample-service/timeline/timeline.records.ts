import type { World } from '../core/records';
import { MINUTE } from '../core/time';
import { deviceAt } from '../devices/deviceIds';
import { importantOf, sitePlans } from '../equipment/sitePlan';
import { Timeline } from './Timeline';

declare module '../core/records' {
  interface Records {
    timeline: Timeline;
  }
}

/** Of many stories one that begins with something of everything on the first sites. */
const STORY = 'story 33352';
const POE_SWITCH = 8;
/** A visitor to the demo shall find a house that works, and one thing that doesn't. */
const FAMILY_NAS = 5;

function createTimeline({ records, random, now, start, isCalm, main }: World): Timeline {
  const seed = random(STORY).between(1, 1e9);
  const planned = (siteId: number) => records.devices.plannedOn(siteId);
  const timeline = new Timeline({ seed, start, isCalm }, now, (siteId) =>
    sitePlans.get(planned(siteId)),
  );
  // The first site that people open has something to find.
  if (importantOf(records.size.devices) > POE_SWITCH) {
    const place = main.isDemo ? FAMILY_NAS : POE_SWITCH;
    const device = { id: deviceAt(main.siteId, place), agent_id: main.siteId };
    timeline.takeDown(device, { from: start - 25 * MINUTE, to: start + 50 * MINUTE });
  }
  return timeline;
}

export const records = { timeline: createTimeline };
