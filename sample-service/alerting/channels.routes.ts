import { Refusal, refuseOtherFields } from '../core/refusal';
import { addCollection } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Channel } from './channels.records';

const MOST = 100;
const FIELDS = ['type', 'description', 'endpoint', 'connection', 'connection_data'];
const TYPES = ['EMAIL', 'SLACK', 'MICROSOFT_TEAMS', 'TELEGRAM', 'WEBHOOK', 'TICKETING_SYSTEM'];

/** Where alerts are sent. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { channels, eventProfiles, monitoringProfiles } = world.records;
  user.post('/communication-channel', async (c, next) => {
    const known = [...channels.get(c.var.user.employer_id).values()];
    if (known.length >= MOST) {
      throw new Refusal(409, 'TOO_MANY_CHANNELS', `There are ${MOST} channels, which is the most`);
    }
    refuseUnusable(await c.req.json<Channel>(), known);
    await next();
  });
  user.delete('/communication-channel/:channel{[0-9]+}', async (c, next) => {
    // A channel that is gone can't be told anything.
    const deleted = Number(c.req.param('channel'));
    for (const profile of eventProfiles.get(c.var.user.employer_id).values()) {
      profile.channels = profile.channels.filter((id) => id !== deleted);
    }
    for (const profile of monitoringProfiles.get(c.var.user.employer_id).values()) {
      profile.channel_ids = profile.channel_ids.filter((id) => id !== deleted);
    }
    await next();
  });
  addCollection(user, '/communication-channel', (c) => channels.get(c.var.user.employer_id));
};

function refuseUnusable(channel: Channel, known: Channel[]): void {
  refuseOtherFields(channel, FIELDS);
  const { type, endpoint, connection_data } = channel;
  if (!TYPES.includes(type)) throw new Refusal(400, 'UNKNOWN_TYPE', `There is no type ${type}`);
  if (!endpoint || (type === 'TELEGRAM' && !connection_data?.channel_id)) {
    throw new Refusal(400, 'MISSING_FIELD', 'The channel does not say where it leads');
  }
  // A ticket system may be connected anew before the former connection is deleted.
  const isKnown = known.some((one) => one.type === type && one.endpoint === endpoint.trim());
  if (isKnown && type !== 'TICKETING_SYSTEM') {
    throw new Refusal(409, 'ALREADY_EXISTS', 'There is such a channel already');
  }
}
