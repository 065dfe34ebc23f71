import type { AddRoutes } from '../core/routes';
import { ago } from '../core/time';

const PINGS = 20;
const SLOW_MOST = 180;

/** How fast the devices of a site answer the collector: most at once, some not. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  site.get('/device/rtd', (c) => {
    const answering = [...world.records.devices.of(c.var.site.id).values()].filter(
      ({ protocol, status }) => protocol === 'IP' && status === 'ONLINE',
    );
    return c.json(
      Object.fromEntries(
        answering.map(({ id }) => {
          const random = world.random(`delay of ${id}`);
          const median = random.chance(0.05) ? random.between(40, SLOW_MOST) : random.between(1, 9);
          const delay = {
            latest_median: median,
            latest_sent: PINGS,
            latest_lost: random.chance(0.05) ? random.between(1, 4) : 0,
            avg_min: Math.max(1, median - 2),
            avg_max: median + random.between(1, 12),
            avg_median: median + random.between(0, 9) / 10,
            timestamp: ago(world.now(), 1, 'minutes'),
          };
          return [id, delay];
        }),
      ),
    );
  });
};
