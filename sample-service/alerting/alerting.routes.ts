/*
 * Answers requests about channels, shared alerts and what those alerts watch. A binding is stored
 * on the watched site or device, as a list of alert ids, and not on the alert. Adding and removing
 * share one handler each, in which the request method decides what becomes of the id.
 */
import { notFound } from '../core/refusal';
import { addCollection, done } from '../core/resources';
import { siteFor } from '../core/rights';
import type { AddRoutes } from '../core/routes';

/**
 * Sites and devices both carry this list, so one function can bind either.
 */
interface Bound {
  event_profile_ids: number[];
}

/** Contact channels, shared alerts, and the sites and devices that they watch. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { channels, eventProfiles, devices } = world.records;
  addCollection(user, '/communication-channel', (c) => channels.get(c.var.user.employer_id));
  addCollection(user, '/event-profile', (c) => eventProfiles.get(c.var.user.employer_id));

  user.on(['POST', 'DELETE'], '/event-profile/:profile/channel/:channel', (c) => {
    // The map of the user's own company is chosen first, so an alert of another company is not
    // found. Text that is no number becomes NaN and ends in the same refusal.
    const profile = eventProfiles.get(c.var.user.employer_id).get(Number(c.req.param('profile')));
    if (!profile) throw notFound('event profile');
    profile.channels = toggled(profile.channels, c.req.param('channel'), c.req.method);
    return done(c);
  });

  const BINDING = '/binding/agent/:agent{[0-9]+}';

  user.get(`/event-profile${BINDING}`, (c) => {
    const { event_profile_ids } = siteFor(world, c.var.user, c.req.param('agent'));
    return c.json(event_profile_ids.map((event_profile_id) => ({ event_profile_id })));
  });

  user.get(`/event-profile${BINDING}/device`, (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    // Gives one row for each pair: a device bound to 901 and 902 yields two, an unbound one none.
    const bindings = [...devices.of(site.id).values()].flatMap(({ id, event_profile_ids }) =>
      event_profile_ids.map((event_profile_id) => ({ device_id: id, event_profile_id })),
    );
    return c.json(bindings);
  });

  const bind = (bound: Bound, profileId: string, method: string) => {
    bound.event_profile_ids = toggled(bound.event_profile_ids, profileId, method);
  };

  user.on(['POST', 'DELETE'], `/event-profile/:profile${BINDING}`, (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    bind(site, c.req.param('profile'), c.req.method);
    return done(c);
  });

  user.on(['POST', 'DELETE'], `/event-profile/:profile${BINDING}/device/:device`, (c) => {
    const site = siteFor(world, c.var.user, c.req.param('agent'));
    // Searched only among the devices of the site just checked, so a device of another site is
    // refused.
    const device = devices.of(site.id).get(Number(c.req.param('device')));
    if (!device) throw notFound('device');
    bind(device, c.req.param('profile'), c.req.method);
    return done(c);
  });
};

/** Posting adds the id, deleting takes it away. */
function toggled(ids: number[] | undefined, text: string, method: string): number[] {
  // The id is taken out for both methods, so posting it twice leaves one copy, now last: posting
  // 301 to [301, 302] gives [302, 301]. Deleting an absent id changes nothing, and a missing list
  // counts as empty.
  const others = ids?.filter((id) => id !== Number(text)) ?? [];
  return method === 'POST' ? [...others, Number(text)] : others;
}
