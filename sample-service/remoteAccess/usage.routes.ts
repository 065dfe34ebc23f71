import type { AddRoutes } from '../core/routes';

const GIGABYTE = 1_000_000_000;
const LIMIT = 10 * GIGABYTE;
const OF_A_CONNECTION = 0.02 * GIGABYTE;

/** How much has gone through the remote connections of a site. Some have used up all they may. */
export const addRoutes: AddRoutes = ({ site, world: { records, random, main } }) => {
  site.get('/c2e/usage', (c) => {
    const { id } = c.var.site;
    // A visitor of the demo has something left.
    const most = main.isDemo ? 50 : 110;
    const before = random(`remote traffic of ${id}`).between(0, most) * (LIMIT / 100);
    const since = records.sessions_to_devices.get(id).length * OF_A_CONNECTION;
    return c.json({ current: Math.min(before + since, LIMIT), limit: LIMIT });
  });
};
