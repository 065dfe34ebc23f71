/*
 * Checks new channels and treats ticket systems apart, because their secrets are kept in a table
 * of their own. Hono runs matching handlers in the order they were added, so these come before
 * addCollection and call next to leave the ordinary work to it. Deleting first clears the
 * channel's id from the profiles that name it.
 */
import { Refusal, refuseOtherFields } from '../core/refusal';
import { addCollection, created, done, nextId } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import { connect } from '../tickets/ticketConnection';
import type { Channel } from './channels.records';

const MOST = 100;
/**
 * The id is not among them, so a body can't choose its own.
 */
const FIELDS = ['type', 'description', 'endpoint', 'connection', 'connection_data'];
const TYPES = ['EMAIL', 'SLACK', 'MICROSOFT_TEAMS', 'TELEGRAM', 'WEBHOOK', 'TICKETING_SYSTEM'];

/** Where alerts are sent. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { channels, eventProfiles, monitoringProfiles, ticketSecrets } = world.records;
  user.post('/communication-channel', async (c, next) => {
    const known = [...channels.get(c.var.user.employer_id).values()];
    // With 99 channels one more is accepted; with 100 the request is refused before its body is
    // read.
    if (known.length >= MOST) {
      throw new Refusal(409, 'TOO_MANY_CHANNELS', `There are ${MOST} channels, which is the most`);
    }
    // Hono keeps the body it has read, so the collection's handler can read it again after next.
    const channel = await c.req.json<Channel>();
    refuseUnusable(channel, known);
    if (channel.type !== 'TICKETING_SYSTEM') return next();
    const id = nextId(channels.get(c.var.user.employer_id));
    const { connection, secrets } = connect(channel);
    ticketSecrets.set(id, secrets);
    // The connection comes after the spread so that it replaces the posted one, which still holds
    // the secrets.
    channels.get(c.var.user.employer_id).set(id, { ...channel, id, connection });
    return created(c, id);
  });
  user.put('/communication-channel/:channel{[0-9]+}', async (c, next) => {
    const known = channels.get(c.var.user.employer_id).get(Number(c.req.param('channel')));
    // An unknown id passes on as well, and the collection answers for it.
    if (known?.type !== 'TICKETING_SYSTEM') return next();
    const changes = await c.req.json<Channel>();
    refuseOtherFields(changes, FIELDS);
    // Fields that the body leaves out keep their stored values, and the stored secrets go along.
    // This runs before both writes, so if it throws, the channel and its secrets stay as they
    // were.
    const { connection, secrets } = connect(
      { ...known, ...changes },
      ticketSecrets.get(known.id) ?? {},
    );
    ticketSecrets.set(known.id, secrets);
    Object.assign(known, changes, { connection });
    return done(c);
  });
  user.delete('/communication-channel/:channel{[0-9]+}', async (c, next) => {
    // A channel that is gone can't be told anything.
    const deleted = Number(c.req.param('channel'));
    // Both kinds of profile hold bare ids, so each list has to be filtered before the channel
    // itself goes.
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
  // A Telegram channel needs two things, the token as its endpoint and the chat.
  if (!endpoint || (type === 'TELEGRAM' && !connection_data?.channel_id)) {
    throw new Refusal(400, 'MISSING_FIELD', 'The channel does not say where it leads');
  }
  // A ticket system may be connected anew before the former connection is deleted.
  const isKnown = known.some((one) => one.type === type && one.endpoint === endpoint.trim());
  // Type and endpoint count together: one address may serve an EMAIL and a WEBHOOK channel. Spaces
  // around the new endpoint don't make it a different one.
  if (isKnown && type !== 'TICKETING_SYSTEM') {
    throw new Refusal(409, 'ALREADY_EXISTS', 'There is such a channel already');
  }
}
