/*
 * Decides the flags of five site screens when `AgentLoadedAction` comes. `onSite` hands each
 * reducer the rules of the user in the root state and the site of the action, and wraps the result
 * as `items`. The user must be signed in before the site is announced, since a later sign-in
 * decides nothing anew here.
 */
import type { PresentationRules } from '@/domain/core/presentationRules';
import type { Agent } from '@/domain/sites/Agent';
import { takesSharedAlerts } from '@/domain/sites/siteRights';
import { hasVersion, isSharedByAnother } from './openedSite';
import { AgentLoadedAction } from './presentationActions';
import { type Presentation, presentationReducer } from './presentationReducer';

/**
 * These types follow from what the reducers return, so a new flag below is known to the state
 * without a change here.
 */
declare module '../store' {
  interface RootState {
    alerts: ReturnType<typeof alertsReducer>;
    customer_management: ReturnType<typeof customerManagementReducer>;
    device_list: ReturnType<typeof deviceListReducer>;
    logging_reports: ReturnType<typeof loggingReportsReducer>;
    snmp_tcp_sensor: ReturnType<typeof snmpTcpSensorReducer>;
  }
}

/**
 * Without a user the rules are an empty object, which is why the reducers reach into each group
 * with `?.`.
 */
const onSite = <Items>(decide: (rules: Partial<PresentationRules>, site: Agent) => Items) =>
  presentationReducer<Agent, Presentation<Items>>(
    AgentLoadedAction,
    { items: {} },
    (site, { user }) => ({ items: decide(user.current?.presentation_rules ?? {}, site) }),
  );

export const alertsReducer = onSite(({ alerts }, site) => ({
  sharedAlerts: takesSharedAlerts(site, { presentation_rules: { alerts } }) === true,
  tcpOpenPortAlert: alerts?.can_see_tcp_open_port_alert,
  networkPerformance: alerts?.can_see_network_performance,
  changeIpAlert: true,
  publicIpChangeAlert: alerts?.can_see_public_ip_change_alert,
  lanConfigurationChangeAlert: alerts?.can_see_lan_configuration_change_alert,
}));

/**
 * Only a granted site loses the customer app. One without an access right keeps it, unlike with
 * `isOwnSite`.
 */
export const customerManagementReducer = onSite(({ customer_management: rules }, site) => ({
  customerApp: rules?.can_have_customer_app && !isSharedByAnother(site),
}));

/**
 * A rule that is off or absent ends the check before the version is looked at. With the rule on,
 * 1.7.9 fails and 1.10.0 passes.
 */
export const deviceListReducer = onSite(({ device_list: rules }, site) => ({
  mergeDevices: rules?.can_merge_devices,
  externalHostnameIp: rules?.can_see_external_hostname_ip && hasVersion(site, '1.8.0'),
  privateSubnetScan: rules?.can_see_private_subnet_scan && hasVersion(site, '1.8.0'),
  devicesExternalServices: rules?.can_see_device_external_services,
}));

/**
 * `report` is read without a check: a group of logging rules that lacks it would throw while the
 * action is handled.
 */
export const loggingReportsReducer = onSite(({ logging_reports: rules }) => ({
  reportAutomaticTab: rules?.report.can_see_automatic_tab,
  reportContentStructure: rules?.report.can_see_content_structure,
}));

export const snmpTcpSensorReducer = onSite(({ snmp_tcp_sensor: rules }, site) => ({
  vigilsSamplingInterval: rules?.can_see_vigils_sampling_interval && hasVersion(site, '2.4.3'),
}));
