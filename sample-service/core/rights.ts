import type { MiddlewareHandler } from 'hono';
import type { Account } from '../accounts/accounts.records';
import { asSeenBy } from '../sharing/sitesOf';
import { isUsable } from '../sites/siteAccess';
import type { Site } from '../sites/sites.records';
import type { World } from './records';
import { notFound, Refusal } from './refusal';
import { refuseByRole } from './refuseByRole';
import type { OnDevice, OnSite, OnUser } from './routes';

/** A person reaches its own resources and, as a deputy, those of its partner. */
export const findUser =
  ({ records, now }: World): MiddlewareHandler<OnUser, '/:user'> =>
  async (c, next) => {
    const session = records.sessions.get(c.req.header('X-Session-Token') ?? '');
    const person = session && records.accounts.get(session.user_id);
    if (!person || session.expires <= now()) {
      throw new Refusal(401, 'INVALID_SESSION_TOKEN', 'The session token is unknown or expired');
    }
    const alias = Number(c.req.header('X-Alias'));
    const me = (person.aliases.includes(alias) && records.accounts.get(alias)) || person;
    const id = Number(c.req.param('user'));
    const user = records.accounts.get(id);
    if (!user || ![person.id, me.id, me.partner_id].includes(id)) {
      throw new Refusal(403, 'FORBIDDEN', 'These resources belong to another user');
    }
    refuseByRole(c.req.method, c.req.path.replace(/^.*?\/user\/\d+/, ''), me.type);
    c.set('me', me);
    c.set('user', user);
    await next();
  };

/** Tunnels, what a person is told of, and the history of a device are asked for under a deputy's own id. */
const IS_PERSONAL =
  /\/agent\/\d+\/(vpn|alert|device\/\d+\/(history\/network\/event|tcp-service|oid-sensor\/\d+\/trigger))\b/;

export const findSite =
  (world: World): MiddlewareHandler<OnSite, '/:agent'> =>
  async (c, next) => {
    const { user } = c.var;
    const partner = IS_PERSONAL.test(c.req.path) ? user.partner_id : null;
    const site = siteFor(world, user, c.req.param('agent'), partner);
    // An offer is only taken or declined, and what has ended stays shut.
    if (!isUsable(site) && !c.req.path.endsWith('/access_right')) {
      throw new Refusal(403, 'FORBIDDEN', 'This site is not open to you');
    }
    c.set('site', site);
    await next();
  };

export const findDevice =
  ({ records }: World): MiddlewareHandler<OnDevice, '/:device'> =>
  async (c, next) => {
    const device = records.devices.of(c.var.site.id).get(Number(c.req.param('device')));
    if (!device) throw notFound('device');
    c.set('device', device);
    await next();
  };

/** For paths that name a site somewhere else than at their beginning. */
export function siteFor(
  { records }: World,
  user: Account,
  id: string,
  partnerId: number | null = null,
): Site {
  const site = records.sites.get(Number(id));
  if (!site) throw notFound('site');
  const partner = records.accounts.get(partnerId ?? 0);
  const seen = asSeenBy(records, site, user) ?? (partner && asSeenBy(records, site, partner));
  if (!seen) throw new Refusal(403, 'FORBIDDEN', 'This site belongs to another user');
  return seen;
}
