import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { colleaguesOf, membershipOf, userRecord } from './accountRecord';

/** Who the user is, with whom they work and what they may see. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  user.get('/', (c) => c.json(userRecord(world.records, c.var.user)));
  user.get('/membership', (c) => c.json(membershipOf(c.var.user)));
  // A deputy sees what the own role allows, also in the account of somebody else.
  user.get('/rules/presentation', (c) => c.json(c.var.me.presentation_rules));
  user.get('/role/:role/candidate', (c) =>
    c.json(colleaguesOf(world.records.accounts, c.var.user)),
  );
  user.put('/tracking/visit', done);

  // A deputy asks in the name of its partner, and is told its own.
  user.get('/feature', (c) => {
    const features = Object.entries(c.var.me.features);
    return c.json(Object.fromEntries(features.map(([name, value]) => [name, { value }])));
  });
};
