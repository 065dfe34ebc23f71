import type { SortRule } from '@/kit/table/sortedRowModel';
import { injectOptional } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { track } from '@/platform/track';

/** The tab of the inventory that this person saw last. */
function lastInventoryTab(): string | undefined {
  const user = injectOptional('userService')?.getUser();
  const key = `tarvex.inventory.lastVisitedTab.${user?.id}`;
  const tab = $localStorage.getObject<unknown>(key, undefined, true);
  return ['sites', 'devices', 'organizations'].find((one) => one === tab);
}

/** Counts how people sort the inventory; taking an order away doesn't count. */
export function trackSorting(before: readonly SortRule[], after: readonly SortRule[]): void {
  const chosen = after.find((rule) => !before.includes(rule));
  const tab = lastInventoryTab();
  if (!chosen || !tab) return;
  const event = `INVENTORY_DASHBOARD_${tab.toUpperCase()}_SORT`;
  track(event, { field: chosen.id, ascending: !chosen.desc });
}
