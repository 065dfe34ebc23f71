import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** What lies behind a site's collector, and a direct line to it. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  addCollection(site, '/subnet/IP', (c) => world.records.subnets.get(c.var.site.id));

  site.post('/wss-session', (c) => {
    const link = new URL(`/wss-api/v1/agent/${c.var.site.id}/live-ping`, c.req.url);
    link.protocol = link.protocol.replace('http', 'ws');
    return c.json({ connection: { link: link.href } });
  });
};
