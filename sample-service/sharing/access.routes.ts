/*
 * Lets the owner of a site list, invite and remove those who may work on it. Each route first
 * finds the site by its licence and refuses anyone but the owner's account, then works on that
 * site's map of accesses. Expiry has no timer: listing and inviting first end what has run out.
 * Entries are not deleted but get another status, so the list also shows former guests.
 */
import type { Context } from 'hono';
import { isOneOf, isText, isWhole, refuseNonsense } from '../core/changes';
import type { World } from '../core/records';
import { notFound, Refusal } from '../core/refusal';
import { refuseRoles, SUPERVISED } from '../core/refuseByRole';
import { done } from '../core/resources';
import type { AddRoutes, OnUser } from '../core/routes';
import { isSeenBy } from '../sites/siteAccess';
import type { Access } from './access.records';
import { makers, outsiders, supportTeams } from './supporters';

interface Invitation {
  user_name: string;
  status?: 'PROPOSED' | 'GRANTED';
  /** Seconds. */
  duration?: number;
}

/**
 * The duration may be 60 to 604,800 seconds, from a minute to a week.
 */
const invitation = {
  user_name: isText,
  status: isOneOf('PROPOSED', 'GRANTED'),
  duration: isWhole(60, 7 * 86_400),
};

/** Who else may work on a site: the owner invites them and takes the access back. */
export const addRoutes: AddRoutes = ({ user, site, world }) => {
  const path = '/licence/:licence{[0-9]+}/agent/access';

  user.get('/support-team', (c) => c.json(supportTeams));
  site.get('/manufacturer', (c) => c.json(makers));

  user.get(path, (c) => {
    const accesses = accessesFor(world, c);
    endExpired(accesses, world.now());
    return c.json([...accesses.values()]);
  });
  user.post(path, async (c) => {
    const accesses = accessesFor(world, c);
    // Has to come before the check for an earlier invitation, or an access that has run out would
    // still block a new one.
    endExpired(accesses, world.now());
    const wanted = await c.req.json<Invitation>();
    if (!isMaker(wanted.user_name)) refuseRoles(SUPERVISED, c.var.me.type);
    refuseNonsense(wanted, invitation);
    const access = accessOf(world, wanted);
    const { name } = access.user;
    // Only an open or accepted invitation stands in the way. After REJECTED, TERMINATED or REVOKED
    // the new access replaces the old entry under the same name.
    if (['PROPOSED', 'GRANTED'].includes(accesses.get(name)?.status ?? '')) {
      throw new Refusal(409, 'ALREADY_INVITED', `${name} was invited before`);
    }
    accesses.set(name, access);
    return done(c);
  });
  user.delete(`${path}/:name`, (c) => {
    const name = c.req.param('name');
    if (!isMaker(name)) refuseRoles(SUPERVISED, c.var.me.type);
    const access = accessesFor(world, c).get(name);
    if (!access) throw notFound('access');
    // Changes the entry in place: it stays in the list as REVOKED, and guestAccess no longer lets
    // the guest in.
    Object.assign(access, { status: 'REVOKED', update_time: timeText(world.now()) });
    return done(c);
  });
};

/** Whoever looks after a site may call in the support of a maker. */
const isMaker = (name: string) =>
  makers.some((maker) => 'user' in maker && maker.user.name === name);

const timeText = (time: number) => new Date(time).toISOString();

/** Only the owner's account decides who comes in. */
function accessesFor({ records }: World, c: Context<OnUser>): Map<string, Access> {
  const licence = Number((c.req.param() as { licence: string }).licence);
  const site = [...records.sites.values()].find((one) => one.licence.id === licence);
  if (!site) throw notFound('licence');
  // A site that is merely shared with the account has another status than OWNED, so a guest cannot
  // invite further guests.
  if (site.access_right.status !== 'OWNED' || !isSeenBy(site, c.var.user)) {
    throw new Refusal(403, 'FORBIDDEN', 'This licence belongs to another user');
  }
  // Asking the LazyMap creates the map of a site that had none.
  return records.accesses.get(site.id);
}

/**
 * Decides by the name what kind of user is invited. Makers come first, then support teams, which
 * are GRANTED whatever status was wanted; then accounts and known outsiders, and any other name is
 * not found. Without a wanted status the rest start as PROPOSED.
 */
function accessOf({ records, now }: World, { user_name, status, duration }: Invitation): Access {
  const name = user_name?.trim().toLowerCase();
  const access = (type: string, accepted = status ?? 'PROPOSED'): Access => ({
    user: { name, type },
    status: accepted,
    update_time: timeText(now()),
    expiration_time: duration ? timeText(now() + duration * 1000) : null,
  });
  if (isMaker(name)) return access('MANUFACTURER');
  if (supportTeams.some((team) => team.user.name === name)) return access('PARTNER', 'GRANTED');
  const account = [...records.accounts.values()].find((one) => one.name === name);
  if (!account && !outsiders.includes(name)) throw notFound('user');
  if (account?.type === 'MINION') {
    throw new Refusal(
      403,
      'CANNOT_COLLABORATE',
      'Members of a team work on the sites of their team',
    );
  }
  return access(account?.type ?? 'PARTNER');
}

/**
 * Only GRANTED entries with an end are touched, and one that ends exactly now is over. The update
 * time becomes the moment of expiry, not that of the look that noticed it.
 */
function endExpired(accesses: Map<string, Access>, now: number): void {
  for (const access of accesses.values()) {
    const { status, expiration_time } = access;
    if (status !== 'GRANTED' || !expiration_time || Date.parse(expiration_time) > now) continue;
    Object.assign(access, { status: 'TERMINATED', update_time: expiration_time });
  }
}
