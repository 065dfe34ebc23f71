import type { AddRoutes } from '../core/routes';
import { delayOf } from './delays';

const STEP = 5 * 60_000;
const HOUR = 3_600_000;

/** How fast the devices of a site answer the collector: most at once, some not. */
export const addRoutes: AddRoutes = ({ site, world: { records } }) => {
  const { timeline } = records;

  site.get('/device/rtd', (c) => {
    const last = timeline.lastHeardOf(c.var.site);
    const at = last - (last % STEP);
    const delays = [...records.devices.of(c.var.site.id).values()].flatMap((device) => {
      const latest = device.protocol === 'IP' ? delayOf(timeline, device, at) : null;
      if (!latest) return [];
      const earlier = delayOf(timeline, device, at - 12 * HOUR) ?? latest;
      const average = (name: 'min' | 'median' | 'max') => (latest[name] + earlier[name]) / 2;
      const delay = {
        latest_median: Math.round(latest.median),
        latest_sent: latest.sent,
        latest_lost: latest.lost,
        avg_min: Math.round(average('min')),
        avg_max: Math.round(average('max')),
        avg_median: Math.round(average('median') * 10) / 10,
        timestamp: new Date(at).toISOString(),
      };
      return [[device.id, delay]];
    });
    return c.json(Object.fromEntries(delays));
  });
};
