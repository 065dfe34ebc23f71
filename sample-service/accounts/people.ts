/*
 * Builds the accounts that the sample service starts from, each as a few fields laid over common
 * defaults. `people` lists what is special about each account, and `createPerson` fills in the
 * rest. Accounts refer to each other by plain id, through `partner_id`, `employer_id` and
 * `aliases`, so an id can't be changed in one place alone.
 */
import type { Account } from './accounts.records';

const PASSWORD = 'sample';
/**
 * Also the default `employer_id`, and the `partner_id` of the deputies. The paths in the activity
 * test begin with it.
 */
export const OWNER_ID = 71001;

/**
 * An entry that differs spreads this first and overrides after it, since the last value wins. The
 * spread copies one level only: `sites_explorer` and `endpoint_module` stay the same objects in
 * each account that doesn't override them, so replace them rather than change them in place.
 */
const FEATURES = {
  sites_explorer: { visible: true, fetch: true },
  endpoint_module: { visible: false },
  can_see_new_sensor_limits: true,
  can_create_custom_filter: true,
  can_see_discovery_via_dhcp: true,
  can_see_configuration_management: true,
  can_use_alerts_migrated_variables: true,
  can_disable_agent_port_3000: true,
  custom_driver_monitoring_dashboard: true,
  merge_devices: true,
  connectwise_tickets_assets_link: true,
  disable_keep_logged_in: false,
};

/**
 * Only the year varies, so `acceptedIn(2023, 'TC', '2-2023')` was accepted at
 * `2023-03-03T09:00:00Z`. The year within `version` isn't derived from it and has to be given as
 * well.
 */
const acceptedIn = (year: number, type: 'TC' | 'PP', version: string) => ({
  type,
  version,
  creation_time: `${year}-03-03T09:00:00Z`,
});

/**
 * The four picked fields stay required, because `createPerson` has no default for them. Whatever
 * else an account has may be left out.
 */
export type Person = Pick<Account, 'id' | 'name' | 'display_name' | 'type'> & Partial<Account>;

/** The people behind the sample accounts; all but the newcomer work for the owner's company. */
export function people(): Account[] {
  // Partners and deputies are their own employers here, and the deputies name the owner as
  // partner. The other entries leave `employer_id` out and so fall under the owner. The owner's
  // two aliases are the ids of the minion and the director below.
  return [
    createPerson({
      id: OWNER_ID,
      name: 'owner@sample.test',
      display_name: 'Maria Brandt',
      type: 'PARTNER',
      aliases: [71003, 71004],
    }),
    createPerson({
      id: 71002,
      name: 'deputy@sample.test',
      display_name: 'Tomas Lindqvist',
      type: 'DEPUTY',
      partner_id: OWNER_ID,
      employer_id: 71002,
    }),
    createPerson({
      id: 71003,
      name: 'minion@sample.test',
      display_name: 'Aisha Rahman',
      type: 'MINION',
      team: 'North',
    }),
    createPerson({
      id: 71004,
      name: 'director@sample.test',
      display_name: 'Paul Okafor',
      type: 'DIRECTOR',
    }),
    createPerson({
      id: 71005,
      name: 'newcomer@sample.test',
      display_name: 'Lena Novak',
      type: 'PARTNER',
      employer_id: 71005,
    }),
    createPerson({
      id: 71006,
      name: 'code@sample.test',
      display_name: 'Jonas Weber',
      type: 'DEPUTY',
      partner_id: OWNER_ID,
      employer_id: 71006,
      authentication_type: '2FA',
      required_authentication_type: '2FA',
    }),
    createPerson({
      id: 71007,
      name: 'locked@sample.test',
      display_name: 'Greta Olsen',
      type: 'MINION',
      team: 'South',
      isLocked: true,
    }),
    createPerson({
      id: 71008,
      name: 'overview@sample.test',
      display_name: 'Ben Adeyemi',
      type: 'DIRECTOR',
      features: { ...FEATURES, sites_explorer: { visible: false, fetch: false } },
    }),
    createPerson({
      id: 71009,
      name: 'sso@sample.test',
      display_name: 'Nora Fischer',
      type: 'DEPUTY',
      partner_id: OWNER_ID,
      employer_id: 71009,
      usesSingleSignOn: true,
    }),
    createPerson({
      id: 71010,
      name: 'retail@sample.test',
      display_name: 'Clara Meyer',
      type: 'DIRECTOR',
      program: 'saffron',
    }),
    createPerson({
      id: 71011,
      name: 'norbek@sample.test',
      display_name: 'Hanna Vogt',
      type: 'STANDARD',
      program: 'norbek',
    }),
    createPerson({
      id: 71012,
      name: 'cobalt@sample.test',
      display_name: 'Erik Dahl',
      type: 'CUSTOMER',
      program: 'cobalt',
    }),
    createPerson({
      id: 71013,
      name: 'saffron@sample.test',
      display_name: 'Julie Moreau',
      type: 'CUSTOMER',
      program: 'saffron',
    }),
    createPerson({
      id: 71014,
      name: 'manager@sample.test',
      display_name: 'Samuel Reyes',
      type: 'MANAGER',
    }),
    createPerson({
      id: 71015,
      name: 'area@sample.test',
      display_name: 'Freya Lund',
      type: 'AREA_MEMBER',
    }),
    createPerson({
      id: 71021,
      name: 'terms@sample.test',
      display_name: 'Emil Sand',
      type: 'PARTNER',
      employer_id: 71021,
      accepted_conditions: [acceptedIn(2023, 'TC', '2-2023'), acceptedIn(2025, 'PP', '3-2025')],
    }),
    createPerson({
      id: 71022,
      name: 'secure@sample.test',
      display_name: 'Ida Holm',
      type: 'PARTNER',
      employer_id: 71022,
      required_authentication_type: '2FA',
    }),
    createPerson({
      id: 71023,
      name: 'market@sample.test',
      display_name: 'market@sample.test',
      type: 'PARTNER',
      employer_id: 71023,
      password: '',
      activationToken: 'prepared',
      accepted_conditions: [],
      signup_data: { first_name: 'Noah', last_name: 'Berg', company_name: 'Berg IT' },
    }),
    createPerson({
      id: 71031,
      name: 'manage@sample.test',
      display_name: 'Lukas Sommer',
      type: 'DEPUTY',
      partner_id: OWNER_ID,
      employer_id: 71031,
      features: { ...FEATURES, can_see_configuration_management: false },
      presentation_rules: { side_menu: { can_see_inventory_dashboard: false } },
    }),
    createPerson({
      id: 71041,
      name: 'endpoints@sample.test',
      display_name: 'Mira Falk',
      type: 'PARTNER',
      employer_id: 71041,
      features: { ...FEATURES, endpoint_module: { visible: true } },
    }),
  ];
}

/**
 * The defaults are written inside the function so that each account gets its own `gui`, `settings`
 * and `profile`; the logo route, for one, changes `gui` in place. `display_name` is taken apart
 * because it goes into both the account and its profile. `...rest` comes last and replaces a
 * default as a whole, without merging: an entry that gives `presentation_rules` with only a
 * `side_menu` has no `experimental_features` and no `has_full_logo`.
 */
export const createPerson = ({ display_name, ...rest }: Person): Account => ({
  password: PASSWORD,
  partner_id: null,
  employer_id: OWNER_ID,
  team: null,
  authentication_type: 'BASIC',
  required_authentication_type: 'BASIC',
  isLocked: false,
  usesSingleSignOn: false,
  alert_level: 'ALL',
  features: { ...FEATURES },
  presentation_rules: {
    experimental_features: [
      'can_see_device_variables',
      'can_see_new_snmp_add_overlay_ux',
      'can_see_new_frequency_selector',
    ],
    side_menu: { has_full_logo: true },
  },
  profile: { display_name, phone: '+49 40 555 0100', language: 'en', company: 'Brandt Networks' },
  gui: {},
  settings: { importance_autodiscovery: true, dtools: false },
  alert_digest: { enabled: false, time: '08:00', interval: {} },
  accepted_conditions: [acceptedIn(2025, 'TC', '3-2025'), acceptedIn(2025, 'PP', '3-2025')],
  country: 'DE',
  aliases: [],
  display_name,
  ...rest,
});
