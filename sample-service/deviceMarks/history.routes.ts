import type { AddRoutes } from '../core/routes';
import { ago } from '../core/time';

/** When a device came and went, the latest first. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  device.get('/history/network/event', (c) => {
    const { id, status, last_status_change, first_seen_on } = c.var.device;
    const random = world.random(`history of ${id}`);
    const outages = Array.from({ length: random.between(1, 4) }, (_, index) => {
      const end = random.between(200, 900) + index * 10_000;
      return [
        { event: 'UP', timestamp: ago(world.now(), end, 'minutes') },
        { event: 'DOWN', timestamp: ago(world.now(), end + random.between(5, 190), 'minutes') },
      ];
    });
    const latest = {
      event: status === 'ONLINE' ? 'UP' : 'DOWN',
      timestamp: last_status_change,
    };
    return c.json(
      [latest, ...outages.flat(), { event: 'CREATED', timestamp: first_seen_on }]
        .filter(({ timestamp }) => timestamp >= first_seen_on)
        .sort((a, b) => (a.timestamp < b.timestamp ? 1 : -1)),
    );
  });
};
