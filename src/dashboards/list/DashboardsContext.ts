/*
 * Shares the dashboards of a page, the selected one and the actions on them with the components
 * below. Without a provider the defaults hold: an empty list, no right to edit, and actions that
 * do nothing.
 */
import { createContext, use } from 'react';
import type { MonitoringDashboard } from '@/requests/dashboards/dashboards';

interface DashboardsOfPage {
  /** In their order. */
  dashboards: readonly MonitoringDashboard[];
  selected: MonitoringDashboard | undefined;
  select: (id: number) => void;
  remove: (dashboard: MonitoringDashboard) => void;
  /** Those that are being deleted. */
  leaving: ReadonlySet<number>;
  /** Team members only look. */
  mayEdit: boolean;
}

export const DashboardsContext = createContext<DashboardsOfPage>({
  dashboards: [],
  selected: undefined,
  select: () => {},
  remove: () => {},
  leaving: new Set(),
  mayEdit: false,
});

export const useDashboards = (): DashboardsOfPage => use(DashboardsContext);
