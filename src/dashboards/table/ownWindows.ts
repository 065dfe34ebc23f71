const open = new Map<number, Set<number>>();
const afterLast = new Map<number, () => void>();

/** Which tables stand in a window of their own: their dashboards outlive the page. */
export const ownWindows = {
  note(dashboardId: number, widgetId: number, isOpen: boolean): void {
    const tables = open.get(dashboardId) ?? new Set();
    open.set(dashboardId, tables);
    if (isOpen) tables.add(widgetId);
    else tables.delete(widgetId);
    if (tables.size > 0) return;
    const run = afterLast.get(dashboardId);
    afterLast.delete(dashboardId);
    run?.();
  },

  /** Runs once no table of the dashboard stands in a window any more, which may be now. */
  whenNone(dashboardId: number, run: () => void): void {
    if (open.get(dashboardId)?.size) afterLast.set(dashboardId, run);
    else run();
  },

  /** For the page that comes back: the dashboards that wait for their windows are its own again. */
  takeBack(): number[] {
    const waiting = [...afterLast.keys()];
    afterLast.clear();
    return waiting;
  },
};
