import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { track } from '@/platform/track';

const tabs = { sites: 'SITES', devices: 'DEVICES', organizations: 'ORGANIZATIONS' };

/** The place that analytics know: a tab of the inventory, or the monitoring dashboards. */
function readPlace(): string | undefined {
  const state = inject('router').globals.current.name;
  if (state === 'app.monitoringDashboard') return 'MONITORING_DASHBOARDS';
  if (state !== 'app.inventoryDashboard') return undefined;
  const key = `tarvex.inventory.lastVisitedTab.${inject('userService').getUser().id}`;
  const tab = tabs[$localStorage.getObject<keyof typeof tabs>(key, undefined, true)];
  return tab && `INVENTORY_DASHBOARD_${tab}`;
}

/** What somebody does in a table: "FILTER", "SEARCH_TYPING". */
export function trackInTable(what: string): void {
  const place = readPlace();
  if (place) track(`${place}_${what}`);
}

/** Somebody has pressed on a cell. */
export const trackItemClick = () => trackInTable('CLICK_ON_ITEM');

export function trackPanelOpen(type: string): void {
  const place = readPlace();
  if (!place) return;
  const isOrganizations = place.endsWith(tabs.organizations);
  track(`${place}_${isOrganizations ? 'SIDE_PANEL' : 'PANEL_OPEN'}`, { type });
}
