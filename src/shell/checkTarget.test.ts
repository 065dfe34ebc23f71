/*
 * Runs checkTarget against a small table of states and checks where a user ends up: at the target,
 * at a home screen, or at a pending site link. The rights functions and the User class are the
 * real ones; only the router's knowledge is replaced, by accessOf. The chosen home is read from
 * localStorage, which the tests share, so it is emptied before each of them.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { User } from '@/domain/people/User';
import {
  mayManageMany,
  maySeeInventory,
  maySeeOverview,
  maySeeSitesExplorer,
} from '@/domain/people/userRights';
import type { UserType } from '@/requests/account/userRecord';
import { checkTarget } from './checkTarget';
import type { Access } from './screenState';

/**
 * An entry state may open a visit; 'app.agent.security' is none, so it can only be reached from
 * another screen. A state without isAllowed is open to every user.
 */
const states: Record<string, Access> = {
  'app.sitesExplorer': { isEntry: true, isAllowed: maySeeSitesExplorer },
  'app.overview': { isEntry: true, isAllowed: maySeeOverview },
  'app.inventoryDashboard': { isEntry: true, isAllowed: maySeeInventory },
  'app.manage': { isEntry: true, isAllowed: mayManageMany },
  'app.agent': { isEntry: true },
  'app.agent.security': {},
};

/**
 * The id is part of the localStorage key under which the tests below store a chosen home, so both
 * have to stay 7.
 */
function userOf(type: UserType, isExplorer = true): User {
  return new User({ id: 7, type, features: { sites_explorer: { visible: isExplorer } } });
}

const siteLink = { to: 'app.agent.devices', params: { agentId: '42' } };

describe('where a signed-in user may go', () => {
  beforeEach(() => {
    localStorage.clear();
    vi.spyOn(console, 'warn').mockImplementation(() => {});
  });

  // An empty from and 'welcome' both count as the start of a visit. That is why
  // 'app.agent.security' leads home in two rows, yet opens when the user comes from 'app.agent'.
  it.each<[who: string, user: User, from: string, target: string, lands: string]>([
    ['anybody', userOf('PARTNER'), 'app.overview', 'app.agent', 'app.agent'],
    ['an owner', userOf('PARTNER'), 'app.sitesExplorer', 'app.manage', 'app.manage'],
    ['a manager', userOf('MANAGER'), 'app.sitesExplorer', 'app.manage', 'app.sitesExplorer'],
    ['a director', userOf('DIRECTOR', false), 'app.overview', 'app.manage', 'app.overview'],
    ['a deputy', userOf('DEPUTY'), 'app.sitesExplorer', 'app.manage', 'app.manage'],
    ['with the explorer', userOf('PARTNER'), '', 'app.overview', 'app.sitesExplorer'],
    ['without the explorer', userOf('PARTNER', false), '', 'app.sitesExplorer', 'app.overview'],
    ['by a bookmark', userOf('PARTNER'), '', 'app.agent.security', 'app.sitesExplorer'],
    ['after signing in', userOf('PARTNER'), 'welcome', 'app.agent.security', 'app.sitesExplorer'],
    ['from a screen', userOf('PARTNER'), 'app.agent', 'app.agent.security', 'app.agent.security'],
  ])('%s', (_who, user, from, target, lands) => {
    const decision = checkTarget({ target, params: {}, from, user, siteLink: undefined, accessOf });
    // An allowed visit carries no state name, so the target stands in for it and both outcomes
    // compare with the same column.
    expect(decision === 'allowed' ? target : decision.to).toBe(lands);
  });

  it.each([
    ['the chosen home', 'PARTNER', 'app.inventoryDashboard', 'app.inventoryDashboard'],
    ['a home that this type may not see', 'MANAGER', 'app.inventoryDashboard', 'app.sitesExplorer'],
    ['a home that is no top-level screen', 'PARTNER', 'app.manage', 'app.sitesExplorer'],
  ] as const)('leads a refused user to %s', (_what, type, chosen, lands) => {
    localStorage.setItem('tarvex.rootState.7', chosen);
    // Each row is refused because the target is no entry state, which brings the choice of home
    // into play. The table does open 'app.manage' to a PARTNER, so in the last row it is
    // getRootState that has to turn the stored value down.
    const visit = {
      from: '',
      target: 'app.agent.security',
      params: {},
      siteLink: undefined,
      accessOf,
    };
    expect(checkTarget({ ...visit, user: userOf(type) })).toMatchObject({ to: lands });
  });

  // Both targets are entry states, so it is the rights check that refuses them. The user lands on
  // the other list and the search goes along; a plain 'allowed' would fail the match.
  it.each([
    ['app.sitesExplorer', false],
    ['app.overview', true],
  ])('keeps the search of a link from a colleague with %s', (target, isExplorer) => {
    const params = { search: 'harbour' };
    const user = userOf('PARTNER', isExplorer);
    expect(
      checkTarget({ target, params, from: 'welcome', user, siteLink: undefined, accessOf }),
    ).toMatchObject({ params });
  });

  it('follows a link to a site from the home state only', () => {
    const visit = { from: '', params: {}, user: userOf('PARTNER'), siteLink, accessOf };
    // The very object handed in has to come back, not a copy of it. For 'app.agent' the pending
    // link is passed over and the usual checks decide.
    expect(checkTarget({ ...visit, target: 'app.overview' })).toBe(siteLink);
    expect(checkTarget({ ...visit, target: 'app.agent' })).toBe('allowed');
  });
});

function accessOf(state: string): Access | undefined {
  return states[state];
}
