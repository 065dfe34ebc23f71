/*
 * Turns a stored account into what the service answers about it. Fields are picked by name, so a
 * new field of `Account` stays inside until it is added here. Partner, country, colleagues and the
 * number of visible sites are looked up at each call.
 */
import { COUNTRIES } from '../catalogues/countries';
import type { Records } from '../core/records';
import { isSeenBy } from '../sites/siteAccess';
import type { Account } from './accounts.records';

export const membershipOf = ({ program }: Account) => ({
  company: { id: 1, name: 'Brandt Networks' },
  ...(program && { program }),
});

/** What the service tells about an account; never its password. */
export function userRecord({ accounts, sites }: Records, account: Account) {
  const { id, name, type, partner_id, authentication_type, alert_level, features } = account;
  // An account without a partner looks for id 0; where nothing is found, `partner` is null.
  const partner = accounts.get(partner_id ?? 0);
  // An unknown code leaves `country` undefined, and JSON then omits the field.
  const country = COUNTRIES.find(({ iso_code }) => iso_code === account.country);
  return {
    id,
    name,
    type,
    partner_id,
    partner: partner ? { id: partner.id, name: partner.name } : null,
    authentication_type,
    alert_level,
    features,
    country: country && { iso_code: country.iso_code, full_name: country.full_name },
    ...(account.request && { request: account.request }),
    membership: membershipOf(account),
    role_candidates: { keeper: colleaguesOf(accounts, account) },
    details: {
      display_name: account.display_name,
      activated_agents: [...sites.values()].filter((site) => isSeenBy(site, account)).length,
      can_invite: true,
    },
  };
}

/**
 * The account itself is in the list too, since it shares its own `employer_id`.
 */
export const colleaguesOf = (
  accounts: Records['accounts'],
  { employer_id }: Pick<Account, 'employer_id'>,
) =>
  [...accounts.values()]
    .filter((account) => account.employer_id === employer_id)
    .map(({ id, name }) => ({ id, name }));
