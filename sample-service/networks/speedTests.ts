import type { Records } from '../core/records';
import type { Site } from '../sites/sites.records';
import type { Measure } from '../timeline/measures';

/** The line gets slower in the evening. */
const USE_BY_OTHERS: Measure = { name: 'line', low: 0.05, high: 0.7, rhythm: 'EVENING' };

/** In seconds. */
export const SPEED_TEST_EVERY = 6 * 3600;

/** In bits per second; null while the site was offline. */
export function speedAt({ timeline }: Pick<Records, 'timeline'>, site: Site, time: number) {
  const use = timeline.valueOf(site, USE_BY_OTHERS, time);
  if (use === null) return null;
  return { download: Math.round(250e6 * (1 - use)), upload: Math.round(40e6 * (1 - use)) };
}
