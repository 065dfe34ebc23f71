import type { AddRoutes } from '../core/routes';
import type { Account } from './accounts.records';

/** The account itself: who it is, what it may do, how it wants things. */
export const addRoutes: AddRoutes = ({ user, world }) => {
  const { records } = world;

  user.get('/', (c) => {
    const partner = records.accounts.get(c.var.user.partner_id ?? 0);
    return c.json(userRecord(c.var.user, partner));
  });

  user.get('/feature', (c) => {
    const features = Object.entries(c.var.user.features);
    return c.json(Object.fromEntries(features.map(([name, value]) => [name, { value }])));
  });
};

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
    membership: { company: { name: 'Brandt Networks' } },
    features: account.features,
  };
}
