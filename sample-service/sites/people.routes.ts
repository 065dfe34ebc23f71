import { Refusal } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** Who looks after a site, and whose offer to share it was taken. */
export const addRoutes: AddRoutes = ({ site, world }) => {
  site.get('/role', (c) => c.json(c.var.site.roles));
  site.put('/role/:role', async (c) => {
    const { user } = await c.req.json<{ user: string }>();
    c.var.site.keeper = { name: user };
    return done(c);
  });
  site.delete('/role/:role', (c) => {
    c.var.site.keeper = null;
    return done(c);
  });

  site.put('/access_right', async (c) => {
    const { access_right } = c.var.site;
    if (access_right.status !== 'PROPOSED') throw new Refusal(409, 'CANNOT_COLLABORATE');
    access_right.status = 'GRANTED';
    return done(c);
  });
  site.delete('/access_right', (c) => {
    if (c.var.site.access_right.status === 'OWNED') throw new Refusal(409, 'CANNOT_COLLABORATE');
    world.records.sites.delete(c.var.site.id);
    return done(c);
  });
};
