import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';

export const addRoutes: AddRoutes = ({ site, world }) =>
  addCollection(site, '/subnet/IP', (c) => world.records.subnets.get(c.var.site.id));
