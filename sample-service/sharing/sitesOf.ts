import type { Account } from '../accounts/accounts.records';
import type { Records } from '../core/records';
import { isSeenBy } from '../sites/siteAccess';
import type { AccessRight, Site } from '../sites/sites.records';
import type { Access } from './access.records';

/** What an account finds in its list: the sites of its company, and those of others that it is let in on. */
export const sitesOf = (records: Records, account: Account): Site[] =>
  [...records.sites.values()].flatMap((site) => asSeenBy(records, site, account) ?? []);

/** A site as an account sees it; nothing when it has no business there. */
export function asSeenBy(records: Records, site: Site, account: Account): Site | undefined {
  if (isSeenBy(site, account)) return site;
  const access = guestAccess(records, site, account);
  if (!access) return undefined;
  const access_right: AccessRight = {
    mode: 'ACTIVE',
    status: access.status === 'GRANTED' ? 'GRANTED' : 'PROPOSED',
    target_user_id: account.id,
    granting_user: site.licence.owner,
  };
  // Whatever else the guest reads or changes is the one site that all share.
  return new Proxy(site, {
    get: (shared, name) => (name === 'access_right' ? access_right : Reflect.get(shared, name)),
  });
}

/** The offer to a guest that was not answered yet, or was accepted. */
export function guestAccess(
  { accesses }: Records,
  { id }: Site,
  { name }: Account,
): Access | undefined {
  // Nobody was invited where nobody has looked.
  const access = accesses.has(id) ? accesses.get(id).get(name) : undefined;
  return access && ['PROPOSED', 'GRANTED'].includes(access.status) ? access : undefined;
}
