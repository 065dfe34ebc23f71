import type { Account } from '../accounts/accounts.records';
import { createPerson } from '../accounts/people';

/** What the demo shows: one person with one site. */
export const DEMO = { ownerId: 71_804, siteId: 107_087, devices: 49 };

/** Everybody may sign in with it, so its name is its password. */
const NAME = 'qvxj';

export const demoPerson = (): Account =>
  createPerson({
    id: DEMO.ownerId,
    name: 'demo@sample.test',
    short_name: NAME,
    password: NAME,
    display_name: 'Demo account',
    type: 'PARTNER',
    employer_id: DEMO.ownerId,
  });
