import { dashboardsWithTables } from '@/requests/dashboards/dashboards';
import { deviceRows } from '../table/deviceRows';
import { siteRows } from '../table/siteRows';

/** What another filter changes. */
export const tablesOfFilters = [...dashboardsWithTables, siteRows, deviceRows];
