/*
 * Lets users keep shared alerts, choose their channels and bind them to sites and devices. An
 * alert is looked up in the map of the user's company, while its bindings are lists of ids on the
 * sites and devices. Checks come before the change in each handler, so a refused request leaves
 * the records as they were. Changing or deleting an alert can also depend on the user's role.
 */
import type { Context } from 'hono';
import { readEach } from '../core/eachRecord';
import { notFound, Refusal, refuseOtherFields } from '../core/refusal';
import { ALERTED_BY_OTHERS, refuseRoles } from '../core/refuseByRole';
import { created, done, nextId } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes, OnUser } from '../core/routes';
import { refuseGuest } from '../sites/siteAccess';
import type { EventProfile } from './eventProfiles.records';
import { EVENTS } from './events';
import { refuseWithoutRoom } from './mostSharedAlerts';
import { toggled } from './toggled';

/**
 * The id comes from the service and the channels have a route of their own, so neither is taken
 * from a body.
 */
type Changes = Omit<EventProfile, 'id' | 'channels'>;

const FIELDS = ['name', 'is_enabled', 'tag', 'events'];
const TAGS = ['RED', 'GREEN', 'YELLOW', 'BLUE'];

/** Shared alerts, their channels, and the sites and devices that they watch. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { channels, eventProfiles, devices, sites } = world.records;
  const profilesOf = (c: Context<OnUser>) => eventProfiles.get(c.var.user.employer_id);
  // Throws when there is none, so its callers can use the result without a check.
  const profileFor = (c: Context<OnUser, '/:profile'>) => {
    const profile = profilesOf(c).get(Number(c.req.param('profile')));
    if (!profile) throw notFound('event profile');
    return profile;
  };
  const one = '/event-profile/:profile{[0-9]+}';

  user.get('/event-profile', (c) => c.json([...profilesOf(c).values()]));
  user.post('/event-profile', async (c) => {
    const changes = await c.req.json<Changes>();
    refuseUnusable(changes);
    const id = nextId(profilesOf(c));
    // A new alert reaches nobody until a channel is added to it.
    profilesOf(c).set(id, { ...changes, id, channels: [] });
    return created(c, id);
  });
  user.put(one, async (c) => {
    const changes = await c.req.json<Changes>();
    const profile = profileFor(c);
    // Whoever deletes its last channel also switches it off.
    const isUnheard = profile.channels.length === 0 && !changes.is_enabled;
    // An alert without channels may be saved by any role as long as the body leaves it switched
    // off. With a channel, or with is_enabled true, the role is checked.
    if (!isUnheard) refuseRoles(ALERTED_BY_OTHERS, c.var.me.type);
    refuseUnusable(changes);
    // Changes the stored object itself. Its id and channels stay, because the check above has
    // refused a body that brings them.
    return c.json(Object.assign(profile, changes));
  });
  user.delete(one, (c) => {
    refuseRoles(ALERTED_BY_OTHERS, c.var.me.type);
    // Looked up before deleting, so an unknown id is refused and not silently accepted.
    const { id } = profileFor(c);
    profilesOf(c).delete(id);
    // Bindings are kept on what is watched, so without this the binding routes would go on listing
    // the deleted id.
    for (const watched of [...sites.values(), ...devices.made()]) {
      watched.event_profile_ids = watched.event_profile_ids.filter((bound) => bound !== id);
    }
    return done(c);
  });

  user.on(['POST', 'DELETE'], `${one}/channel/:channel{[0-9]+}`, (c) => {
    const channel = Number(c.req.param('channel'));
    // One that no longer exists can still be taken off.
    if (c.req.method === 'POST' && !channels.get(c.var.user.employer_id).has(channel)) {
      throw notFound('contact channel');
    }
    const profile = profileFor(c);
    profile.channels = toggled(profile.channels, channel, c.req.method);
    return done(c);
  });

  const BINDING = '/binding/agent/:agent{[0-9]+}';

  user.get(`/event-profile${BINDING}`, (c) => {
    const { event_profile_ids } = siteFor(world, c.var.user, c.req.param('agent'));
    return c.json(event_profile_ids.map((event_profile_id) => ({ event_profile_id })));
  });
  user.get(`/event-profile${BINDING}/device`, (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    // Each device gives one entry per alert bound to it: [901, 904] makes two, an empty list none.
    const bindings = readEach(devices.of(site.id).values(), ({ id, event_profile_ids }) =>
      event_profile_ids.map((event_profile_id) => ({ device_id: id, event_profile_id })),
    );
    return c.json(bindings);
  });

  user.on(
    ['POST', 'DELETE'],
    [`${one}${BINDING}`, `${one}${BINDING}/device/:device{[0-9]+}`],
    (c) => {
      // The two paths share this handler. The shorter one has no device, and then the site itself
      // is what gets bound.
      const { agent = '', device } = c.req.param() as { agent?: string; device?: string };
      const site = siteFor(world, c.var.user, agent);
      // Asked only for changes; the two routes that read bindings don't call it.
      refuseGuest(site);
      const watched = device ? devices.of(site.id).get(Number(device)) : site;
      if (!watched) throw notFound('device');
      const { id } = profileFor(c as Context<OnUser, '/:profile'>);
      // Only adding needs room, so a binding can be taken off however many there are. It is given
      // the site even when a device is being bound.
      if (c.req.method === 'POST') refuseWithoutRoom(world.records, site, id);
      watched.event_profile_ids = toggled(watched.event_profile_ids, id, c.req.method);
      return done(c);
    },
  );
};

function refuseUnusable(changes: Changes): void {
  refuseOtherFields(changes, FIELDS);
  const { name, is_enabled, tag, events } = changes;
  // The switch is checked by its type, because false is a proper value that a plain truth test
  // would refuse.
  const isComplete = name && typeof is_enabled === 'boolean' && TAGS.includes(tag);
  if (!isComplete) throw new Refusal(400, 'MISSING_FIELD', 'An event profile needs all its fields');
  // An empty list of events passes; otherwise the first unknown one is named in the refusal.
  const unknown = events.find((event) => !EVENTS.includes(event));
  if (unknown) throw new Refusal(400, 'UNKNOWN_EVENT', `There is no event ${unknown}`);
}
