import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';

const DAY = 1440;
const HOUR = 60;

/** The customers of a site, and when they keep which device off the network. */
export const addRoutes: AddRoutes = ({ site, device, world }) => {
  addCollection(site, '/customer', (c) => world.records.customers.get(c.var.site.id));

  device.get('/customer/:customer{[0-9]+}/schedule', (c) => {
    // The tablets and phones of children, on the nights before school.
    const isPlanned = [30, 31].includes(c.var.device.user_type);
    const nights = isPlanned ? [6, 0, 1, 2, 3] : [];
    const actions = nights.flatMap((day) => [
      { id: day * 2 + 1, time: day * DAY + 21 * HOUR, action_code: 'JAM' },
      { id: day * 2 + 2, time: ((day + 1) % 7) * DAY + 6 * HOUR, action_code: 'UNJAM' },
    ]);
    return c.json({ actions: actions.toSorted((a, b) => a.time - b.time) });
  });
};
