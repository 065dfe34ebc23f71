import type { World } from '../core/records';
import { sitePlans } from '../equipment/sitePlan';
import { Timeline } from './Timeline';

declare module '../core/records' {
  interface Records {
    timeline: Timeline;
  }
}

export const records = {
  timeline: ({ records, random, now, start, isCalm }: World) =>
    new Timeline({ seed: random('timeline').between(1, 1e9), start, isCalm }, now, (siteId) =>
      sitePlans.get(records.devices.plannedOn(siteId)),
    ),
};
