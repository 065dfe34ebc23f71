import './rights.texts';
import type { Right } from '@/platform/right';
import { settings } from '@/platform/settings';
import type { PresentationRules } from '../core/presentationRules';
import type { User } from './User';

/**
 * What an account may see and do. Screens, menus and the access to states ask here, and nowhere else.
 * These travel with the first script, so they import nothing but types and what is there anyway.
 */
type Account = Pick<User, 'features'> & {
  /** An account may have no rules for a part of the application: nothing is offered there. */
  presentation_rules: { [Part in keyof PresentationRules]?: PresentationRules[Part] | null };
};

type RulesOnly = 'presentation_rules';
type Role = Pick<User, 'isStandard' | 'isPartner' | 'isTeamLeader' | 'isDeputy'>;

/** Roles that have customers of their own; the other roles work for them, or oversee them. */
const facesCustomers = (user: Role): boolean =>
  user.isStandard() || user.isPartner() || user.isTeamLeader() || user.isDeputy();

type Overseer = Pick<User, 'isAreaMember' | 'isManager' | 'isDirector'>;

/** Roles that look at sites, and change nothing about how they are watched. */
const isOverseer = (user: Overseer): boolean =>
  user.isAreaMember() || user.isManager() || user.isDirector();

/** Members of a team and their managers: others decide who works on a site. */
export const isSupervised = (user: Pick<User, 'isMinion' | 'isManager' | 'isDirector'>): boolean =>
  user.isMinion() || user.isManager() || user.isDirector();

const isIncluded = (switched: unknown): Right => Boolean(switched) || 'RIGHTS.NOT_INCLUDED';

export const maySeeSitesExplorer = ({ features }: Pick<Account, 'features'>): Right =>
  isIncluded(features.sites_explorer?.visible);

export const maySeeOverview = (account: Pick<Account, 'features'>): Right =>
  isIncluded(maySeeSitesExplorer(account) !== true);

/** Many sites and devices are changed at once there. */
export const mayManageMany = (user: Overseer): Right => !isOverseer(user) || 'RIGHTS.ROLE';

export const maySeeInventory = (user: Pick<Account, RulesOnly> & Overseer): Right => {
  if (isOverseer(user)) return 'RIGHTS.ROLE';
  return isIncluded(user.presentation_rules.side_menu?.can_see_inventory_dashboard);
};

/** The customers of the account, each with its sites and the people there. */
export const maySeeOrganizations = (
  user: Parameters<typeof maySeeInventory>[0] & Pick<User, 'isSaffron' | 'isMinion'>,
): Right => (user.isSaffron() || user.isMinion() ? 'RIGHTS.ROLE' : maySeeInventory(user));

/** Members of a team choose among the filters that are there. */
export const maySaveFilters = (user: Pick<Account, 'features'> & Pick<User, 'isMinion'>): Right =>
  user.isMinion() ? 'RIGHTS.ROLE' : isIncluded(user.features.can_create_custom_filter);

export const maySeeMonitoring = (
  user: Pick<Account, RulesOnly> & Role & Pick<User, 'isMinion'>,
): Right => {
  if (!facesCustomers(user) && !user.isMinion()) return 'RIGHTS.ROLE';
  return isIncluded(user.presentation_rules.side_menu?.can_see_monitoring_dashboards);
};

/** Who is told of what, and through which contact channels: for the account, a site or a device. */
export const maySeeAlertSettings = (user: Overseer): Right => !isOverseer(user) || 'RIGHTS.ROLE';

/** Who else may work on a site is nothing for members of a team. */
export const maySeeSharing = (user: Pick<User, 'isMinion'>): Right =>
  !user.isMinion() || 'RIGHTS.ROLE';

/** Guests see whose site they work on, and may leave it. */
export const maySeeGuestAccess = (user: Parameters<typeof isSupervised>[0]): Right =>
  !isSupervised(user) || 'RIGHTS.ROLE';

/** Whether shared alerts watch sites and devices of the account. */
export const mayUseSharedAlerts = ({ presentation_rules }: Pick<Account, RulesOnly>): Right =>
  isIncluded(presentation_rules.alerts?.can_see_shared_alerts);

/** Alerts name this ticket system only where the account works with it. */
export const maySeeConnectWise = ({ presentation_rules }: Pick<Account, RulesOnly>): Right =>
  isIncluded(presentation_rules.can_see_connectwise);

/** Who makes shared alerts and changes them. */
export const mayManageSharedAlerts = (user: Pick<Account, RulesOnly> & Role): Right => {
  if (!facesCustomers(user)) return 'RIGHTS.ROLE';
  return isIncluded(user.presentation_rules.side_menu?.can_see_shared_alerts);
};

/** What happens to a network is told only where the account includes it. */
export const mayBeToldOf = (
  { presentation_rules }: Pick<Account, RulesOnly>,
  event: keyof PresentationRules['alerts'],
): Right => isIncluded(presentation_rules.alerts?.[event]);

/** A company with a logo of its own also says who stands behind the service. */
export const tellsProviderOnMap = (
  user: Pick<Account, RulesOnly> & Pick<User, 'getCustomizations'>,
): boolean =>
  Boolean(
    user.presentation_rules.overview?.can_see_powered_by_on_map &&
      user.getCustomizations().gui?.logo_url,
  );

export const mayShrinkMenu = ({ presentation_rules }: Pick<Account, RulesOnly>): Right =>
  isIncluded(presentation_rules.side_menu?.can_see_side_menu_small);

export const mayMergeDevices = ({ features, presentation_rules }: Account): Right =>
  isIncluded(features.merge_devices && presentation_rules.device_list?.can_merge_devices);

export const maySeeSensors = ({ presentation_rules }: Account): Right =>
  isIncluded(presentation_rules.snmp_tcp_sensor?.can_see_vigils);

/** Properties and settings of one device are saved as a file and given to others. */
export const mayCopyConfigurations = ({ presentation_rules }: Pick<Account, RulesOnly>): Right =>
  isIncluded(presentation_rules.device_details?.actions.can_see_import_export);

/** How devices are read that have no SNMP credentials of their own. */
export const mayChangeSnmpDefault = ({ presentation_rules }: Account): Right =>
  isIncluded(
    presentation_rules.agent_and_customer_configuration?.can_update_default_snmp_credentials,
  );

/** The page that the collector shows on the network of its site. */
export const maySwitchLocalInterface = ({ features }: Pick<Account, 'features'>): Right =>
  isIncluded(features.can_disable_agent_port_3000);

/** Sensors are counted by site and booked one by one. */
export const hasNewSensorLimits = ({ features }: Pick<Account, 'features'>): boolean =>
  Boolean(features.can_see_new_sensor_limits);

/** Accounts without it see the backups of a configuration on their own clock, among other habits. */
export const hasNewBackups = ({ features }: Pick<Account, 'features'>): boolean =>
  Boolean(features.can_see_configuration_management);

export const maySeeEndpoints = (
  user: Pick<User, 'features' | 'isMinion' | 'isCorporate'>,
): Right => {
  if (user.isMinion() || user.isCorporate()) return 'RIGHTS.ROLE';
  return isIncluded(user.features.endpoint_module?.visible);
};

/** Outside services that the account works with. Whoever only oversees sites doesn't set them up. */
export const maySeeIntegrations = (user: Pick<Account, RulesOnly> & Overseer): Right => {
  if (isOverseer(user)) return 'RIGHTS.ROLE';
  return isIncluded(user.presentation_rules.side_menu?.can_see_external_integrations);
};

/** Whether planned projects can be imported; people switch it on among the integrations. */
export const maySeeDtools = ({ presentation_rules }: Pick<Account, RulesOnly>): Right =>
  isIncluded(settings.DTOOLS_API && presentation_rules.dashboard?.can_see_dtools);

export const maySeeScripts = (user: Account & Pick<User, 'isMinion'>): Right => {
  if (user.isMinion()) return 'RIGHTS.ROLE';
  return isIncluded(user.presentation_rules.side_menu?.can_see_automation_and_scripts);
};

type ScriptUser = Parameters<typeof maySeeScripts>[0];

/** Whoever only oversees sites sees what scripts read there, and leaves their code to others. */
export const mayWriteScripts = (user: ScriptUser & Overseer): Right =>
  isOverseer(user) ? 'RIGHTS.ROLE' : maySeeScripts(user);

/** The page that outside services and the library of scripts share. */
export const maySeeServicesAndScripts = (user: ScriptUser & Overseer): Right =>
  maySeeIntegrations(user) === true || mayWriteScripts(user);

/** Networks behind routers, hosts on the internet, the devices of cloud controllers. */
export const mayWatchBeyondSite = (
  { presentation_rules }: Pick<Account, RulesOnly>,
  what:
    | 'can_see_private_subnet_scan'
    | 'can_see_external_hostname_ip'
    | 'can_see_device_external_services',
): Right => isIncluded(presentation_rules.device_list?.[what]);
