/*
 * Picks the event for an edit by the page it was made on and by whether a property or a setting
 * was changed.
 */
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

export type EditResult = 'Success' | 'Partial Success' | 'Error';

interface Counted {
  device_property?: string;
  device_setting?: string;
  error?: unknown;
}

/** The inventory counts its edits by events of its own. */
export function trackEdit(selected_count: number, result: EditResult, counted: Counted): void {
  const page = inject('router').globals.current.name;
  const kind = counted.device_property ? 'PROPERTIES' : 'SETTINGS';
  // The dashboard's events carry the count and result alone; elsewhere the page, the property or
  // setting and the error go along.
  if (page === 'app.inventoryDashboard')
    track(`INVENTORY_DASHBOARD_DEVICES_SET_DEVICE_${kind}`, { selected_count, result });
  else track(`MANAGE_SET_DEVICE_${kind}`, { selected_count, result, page, ...counted });
}
