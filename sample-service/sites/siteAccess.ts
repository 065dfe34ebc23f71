import type { Account } from '../accounts/accounts.records';
import { Refusal } from '../core/refusal';
import type { Site } from './sites.records';

/** A company's sites, for team members only those of their team. */
export const isSeenBy = (site: Site, account: Account): boolean =>
  site.access_right.target_user_id === account.employer_id &&
  (account.team === null || account.team === site.team?.name);

/** Expired sites and those that were only offered are listed apart. */
export const isUsable = ({ access_right }: Site): boolean =>
  access_right.mode === 'ACTIVE' && access_right.status !== 'PROPOSED';

/** Whoever was let in on a site works there, but some things stay with its owner. */
export function refuseGuest({ access_right }: Site): void {
  if (access_right.status !== 'OWNED') {
    throw new Refusal(403, 'FORBIDDEN', 'The site belongs to another account');
  }
}
