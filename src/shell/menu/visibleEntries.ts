/*
 * Takes the menu entries that the features contribute, drops those that the user can't open or
 * that their own isVisible refuses, and sorts the rest by one of two fixed orders.
 */
import type { User } from '@/domain/people/User';
import { slot } from '@/platform/feature';
import { isNativeApp } from '@/platform/platformDetector';
import { canOpen } from '../canOpen';
import { sideMenuStates as states } from '../homeState';
import type { MenuEntry, MenuFlags } from './menuEntry';

const setup = [states.sharedAlerts, states.externalIntegrations, states.account];

const orderInBrowsers = [
  states.sitesExplorer,
  states.manage,
  states.agentOverview,
  states.inventoryDashboard,
  states.monitoringDashboards,
  states.endpoint,
  ...setup,
];

const orderOnPhones = [
  states.sitesExplorer,
  states.endpoint,
  states.agentOverview,
  states.monitoringDashboards,
  states.manage,
  states.inventoryDashboard,
  ...setup,
];

/** The entries of the side menu for a user, from top to bottom. Those of no known place come last. */
export function visibleEntries(flags: MenuFlags, user: User): MenuEntry[] {
  const order = isNativeApp() || user.isSaffron() ? orderOnPhones : orderInBrowsers;
  // A state missing from the order gets place 9, the length of either list; a bare indexOf would
  // give -1 and put it first.
  const placeOf = ({ state }: MenuEntry) =>
    order.includes(state) ? order.indexOf(state) : order.length;
  // The sort works on the new array from filter, and entries of equal place keep their sequence.
  return slot('menu')
    .filter(({ state, isVisible }) => canOpen(state) && (!isVisible || isVisible(flags, user)))
    .sort((a, b) => placeOf(a) - placeOf(b));
}
