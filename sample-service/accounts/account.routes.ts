import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** What the account page offers: acting as somebody else, and leaving for good. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { accounts } = world.records;

  user.get('/alias', (c) =>
    c.json(
      c.var.user.aliases.flatMap((id) => {
        const alias = accounts.get(id);
        if (!alias) return [];
        return [{ id, name: alias.name, details: { display_name: alias.display_name } }];
      }),
    ),
  );

  user.post('/deletion-request', (c) => {
    c.var.user.request = { opted_out_request_time: new Date(world.now()).toISOString() };
    return done(c);
  });
};
