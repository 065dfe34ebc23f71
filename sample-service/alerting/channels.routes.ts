import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';

/** Where alerts are sent. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { channels, eventProfiles } = world.records;
  user.delete('/communication-channel/:channel{[0-9]+}', async (c, next) => {
    // A channel that is gone can't be told anything.
    const deleted = Number(c.req.param('channel'));
    for (const profile of eventProfiles.get(c.var.user.employer_id).values()) {
      profile.channels = profile.channels.filter((id) => id !== deleted);
    }
    await next();
  });
  addCollection(user, '/communication-channel', (c) => channels.get(c.var.user.employer_id));
};
