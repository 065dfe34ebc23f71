/*
 * Answers with the roles of a site and changes its keeper: PUT stores the user from the body as
 * its name, DELETE leaves null.
 */
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** Who looks after a site. */
export const addRoutes: AddRoutes = ({ site }) => {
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
};
