import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Account } from './accounts.records';

/** Who the user is, with whom they work and what they may see. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { accounts } = world.records;
  const colleaguesOf = ({ employer_id }: Account) =>
    [...accounts.values()].filter((account) => account.employer_id === employer_id);

  user.get('/', (c) => {
    const partner = accounts.get(c.var.user.partner_id ?? 0);
    return c.json(userRecord(c.var.user, partner));
  });

  user.get('/feature', (c) => {
    const features = Object.entries(c.var.user.features);
    return c.json(Object.fromEntries(features.map(([name, value]) => [name, { value }])));
  });

  user.get('/rules/presentation', (c) => c.json(c.var.user.presentation_rules));
  user.get('/membership', (c) => c.json(MEMBERSHIP));
  user.get('/role/:role/candidate', (c) =>
    c.json(colleaguesOf(c.var.user).map(({ id, name }) => ({ id, name }))),
  );
  user.put('/tracking/visit', done);
};

const MEMBERSHIP = { company: { id: 1, name: 'Brandt Networks' } };

function userRecord(account: Account, partner?: Account) {
  const { id, name, display_name, type, partner_id, authentication_type, alert_level } = account;
  return {
    id,
    name,
    type,
    partner_id,
    partner: partner && { id: partner.id, name: partner.name },
    authentication_type,
    alert_level,
    details: { display_name },
    country: { iso_code: 'DE', full_name: 'Germany' },
    membership: MEMBERSHIP,
    features: account.features,
  };
}
