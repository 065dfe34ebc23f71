import type { Account } from '../accounts/accounts.records';
import type { Site } from './sites.records';

/** A company's sites, for team members only those of their team. */
export const isSeenBy = (site: Site, account: Account): boolean =>
  site.access_right.target_user_id === account.employer_id &&
  (account.team === null || account.team === site.team?.name);

/** Expired sites and those that were only offered are listed apart. */
export const isUsable = ({ access_right }: Site): boolean =>
  access_right.mode === 'ACTIVE' && access_right.status !== 'PROPOSED';
