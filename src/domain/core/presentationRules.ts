/*
 * Lays the service's answer over a complete set of defaults, so that code asking for a switch
 * finds a value even where the answer leaves it out. The type is inferred from the object of
 * defaults: a switch added there is known to the compiler without a second declaration. The
 * defaults come from a function and not from a shared constant, because the merge writes into
 * them.
 */
import { mergeRecord } from './mergeRecord';

/** What every account sees unless the service says otherwise. */
const createDefaults = () => ({
  experimental_features: [] as string[],
  has_software_agent: true,
  can_see_userguide: true,
  can_have_mobile_app: true,
  can_see_connectwise: true,
  can_use_monitoring_profiles: true,
  account: { has_saml_auth: true, has_public_api: true },
  overview: { can_see_powered_by_on_map: true },
  dashboard: {
    can_see_access_management: true,
    can_see_dtools: true,
    can_see_zigbee: true,
    can_see_cresnet: true,
    can_see_manufacturer_support: true,
  },
  side_menu: {
    has_full_logo: false,
    can_see_side_menu_small: true,
    can_see_shared_alerts: true,
    can_see_manage: true,
    can_see_inventory_dashboard: true,
    can_see_external_integrations: true,
    can_see_monitoring_dashboards: true,
    can_see_automation_and_scripts: true,
  },
  customer_management: { can_have_customer_app: true },
  device_list: {
    can_merge_devices: true,
    can_see_external_hostname_ip: true,
    can_see_private_subnet_scan: true,
    can_see_device_external_services: true,
  },
  snmp_tcp_sensor: { can_see_vigils: true, can_see_vigils_sampling_interval: true },
  logging_reports: {
    report: { can_see_automatic_tab: true, can_see_content_structure: true },
  },
  device_details: {
    can_see_access_point: true,
    can_see_network_controller: true,
    can_see_rtd_live_ping: true,
    can_see_custom_integrations: true,
    can_see_os_information: true,
    actions: { can_see_import_export: true },
  },
  alerts: {
    can_see_shared_alerts: true,
    can_see_tcp_open_port_alert: true,
    can_see_network_performance: true,
    can_see_public_ip_change_alert: true,
    can_see_lan_configuration_change_alert: true,
  },
  agent_and_customer_configuration: { can_update_default_snmp_credentials: true },
});

/**
 * Inference widens the literals: a default of true is typed boolean, so an answer may turn it off.
 */
export type PresentationRules = ReturnType<typeof createDefaults>;

/** The switches of an account: the service names only those that differ from the defaults. */
export function presentationRulesFrom(answer: object = {}): PresentationRules {
  // Made anew at each call; with one shared object, the switches of one account would still be set
  // for the next.
  const rules = createDefaults();
  // Changes the object in place, which is why no result is taken.
  mergeRecord(rules, answer);
  return rules;
}
