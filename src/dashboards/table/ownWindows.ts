const open = new Map<number, Set<number>>();

/** Which tables stand in a window of their own: their dashboards outlive the page. */
export const ownWindows = {
  note(dashboardId: number, widgetId: number, isOpen: boolean): void {
    const tables = open.get(dashboardId) ?? new Set();
    open.set(dashboardId, tables);
    if (isOpen) tables.add(widgetId);
    else tables.delete(widgetId);
  },
  hasAny: (dashboardId: number): boolean => (open.get(dashboardId)?.size ?? 0) > 0,
};
