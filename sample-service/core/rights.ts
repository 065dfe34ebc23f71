import type { MiddlewareHandler } from 'hono';
import { isSeenBy } from '../sites/siteAccess';
import type { World } from './records';
import { notFound, Refusal } from './refusal';
import type { OnDevice, OnSite, OnUser } from './routes';

const numberIn = (params: Record<string, string>, name: string) => Number(params[name]);

/** A person reaches its own resources and, as a deputy, those of its partner. */
export const findUser =
  ({ records, now }: World): MiddlewareHandler<OnUser> =>
  async (c, next) => {
    const session = records.sessions.get(c.req.header('X-Session-Token') ?? '');
    const me = session && records.accounts.get(session.user_id);
    if (!me || session.expires <= now()) {
      throw new Refusal(401, 'INVALID_SESSION_TOKEN', 'The session token is unknown or expired');
    }
    const id = numberIn(c.req.param(), 'user');
    const user = records.accounts.get(id);
    if (!user || (id !== me.id && id !== me.partner_id)) {
      throw new Refusal(403, 'FORBIDDEN', 'These resources belong to another user');
    }
    c.set('me', me);
    c.set('user', user);
    await next();
  };

export const findSite =
  ({ records }: World): MiddlewareHandler<OnSite> =>
  async (c, next) => {
    const site = records.sites.get(numberIn(c.req.param(), 'agent'));
    if (!site) throw notFound('site');
    if (!isSeenBy(site, c.var.user)) {
      throw new Refusal(403, 'FORBIDDEN', 'This site belongs to another user');
    }
    c.set('site', site);
    await next();
  };

export const findDevice =
  ({ records }: World): MiddlewareHandler<OnDevice> =>
  async (c, next) => {
    const device = records.devices.get(numberIn(c.req.param(), 'device'));
    if (device?.agent_id !== c.var.site.id) throw notFound('device');
    c.set('device', device);
    await next();
  };
