import type { User } from '@/domain/people/User';
import { maySeeOverview, maySeeSitesExplorer } from '@/domain/people/userRights';
import { readEntry } from '@/platform/storedEntries';

export const NOT_LOGGED_USER_STATE = 'app.overview';

/** The top-level screens that the side menu leads to, by menu entry. */
export const sideMenuStates = {
  agentOverview: 'app.overview',
  sitesExplorer: 'app.sitesExplorer',
  monitoringDashboards: 'app.monitoringDashboard',
  manage: 'app.manage',
  inventoryDashboard: 'app.inventoryDashboard',
  endpoint: 'app.endpoint',
  sharedAlerts: 'app.alerts_settings',
  externalIntegrations: 'app.external_integrations',
  account: 'app.account',
};

/** Views of these states stand at the top and show no way back up. */
export const NO_BREADCRUMB_STATES = Object.values(sideMenuStates).sort();

export function isSideMenuState(name: string): boolean {
  return NO_BREADCRUMB_STATES.some((state) => name === state || name.startsWith(`${state}.`));
}

export function isAllowedEntryPoint(state: string | null, user: User): boolean {
  switch (state) {
    case 'app.inventoryDashboard':
    case 'app.monitoringDashboard':
      return true;
    case 'app.overview':
      return maySeeOverview(user) === true;
    case 'app.sitesExplorer':
      return maySeeSitesExplorer(user) === true;
    default:
      return false;
  }
}

export function defaultHomeState(user: User): string {
  return maySeeSitesExplorer(user) === true ? 'app.sitesExplorer' : 'app.overview';
}

/** Where this user belongs: the screen they chose, as long as they may still see it. */
export function getRootState(user: User): string {
  const chosen = readEntry(`tarvex.rootState.${user.id}`);
  return chosen && isAllowedEntryPoint(chosen, user) ? chosen : defaultHomeState(user);
}
