/*
 * Puts the presentation reducers into the store through the service manifest. The keys must equal
 * the names that the reducer files add to `RootState`, since the compiler's view of the state
 * comes from there and its content from here.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { dashboardReducer } from './dashboardReducer';
import { deviceDetailReducer } from './deviceDetailReducer';
import {
  alertsReducer,
  customerManagementReducer,
  deviceListReducer,
  loggingReportsReducer,
  snmpTcpSensorReducer,
} from './siteReducers';
import { overviewReducer, sideMenuReducer } from './userReducers';

export const manifest: ServiceManifest = {
  reducers: {
    alerts: alertsReducer,
    customer_management: customerManagementReducer,
    dashboard: dashboardReducer,
    device_list: deviceListReducer,
    logging_reports: loggingReportsReducer,
    snmp_tcp_sensor: snmpTcpSensorReducer,
    device_details: deviceDetailReducer,
    overview: overviewReducer,
    side_menu: sideMenuReducer,
  },
};
