import { siteFor } from '../core/rights';
import type { AddRoutes } from '../core/routes';
import { sitesOf } from '../sharing/sitesOf';
import { siteRecord } from './siteRecord';

/** Every site of the user in one answer, also those that can't be used. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  user.get('/overview', (c) => {
    const sites = sitesOf(world.records, c.var.user);
    return c.json({ agent: Object.fromEntries(sites.map((site) => [site.id, siteRecord(site)])) });
  });

  user.get('/support/agent/:agent/status', (c) => {
    const { licence } = siteFor(world, c.var.user, c.req.param('agent'));
    return c.json({ status: licence.is_suspended ? 'STOPPED' : 'RUNNING' });
  });
};
