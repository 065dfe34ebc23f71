import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';

export const addRoutes: AddRoutes = ({ user, world: { records } }) => {
  // The one collection that is told by id, not as a list.
  user.get('/group', (c) => c.json(Object.fromEntries(records.groups.get(c.var.user.id))));
  addCollection(user, '/group', (c) => records.groups.get(c.var.user.id));
};
