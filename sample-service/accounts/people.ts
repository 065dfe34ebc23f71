import type { Account } from './accounts.records';

export const PASSWORD = 'sample';
export const OWNER_ID = 71001;

type Person = Pick<Account, 'id' | 'name' | 'display_name' | 'type'> & Partial<Account>;

/** The people behind the sample accounts; all but the newcomer work for the owner's company. */
export function people(): Account[] {
  return [
    person({ id: OWNER_ID, name: 'owner', display_name: 'Maria Brandt', type: 'PARTNER' }),
    person({
      id: 71002,
      name: 'deputy',
      display_name: 'Tomas Lindqvist',
      type: 'DEPUTY',
      partner_id: OWNER_ID,
      employer_id: 71002,
    }),
    person({
      id: 71003,
      name: 'minion',
      display_name: 'Aisha Rahman',
      type: 'MINION',
      team: 'North',
    }),
    person({ id: 71004, name: 'director', display_name: 'Paul Okafor', type: 'DIRECTOR' }),
    person({
      id: 71005,
      name: 'newcomer',
      display_name: 'Lena Novak',
      type: 'PARTNER',
      employer_id: 71005,
    }),
    person({
      id: 71006,
      name: 'code',
      display_name: 'Jonas Weber',
      type: 'DEPUTY',
      partner_id: OWNER_ID,
      employer_id: 71006,
      authentication_type: '2FA',
      required_authentication_type: '2FA',
    }),
    person({
      id: 71007,
      name: 'locked',
      display_name: 'Greta Olsen',
      type: 'MINION',
      team: 'South',
      isLocked: true,
    }),
  ];
}

const person = ({ name, ...rest }: Person): Account => ({
  password: PASSWORD,
  partner_id: null,
  employer_id: OWNER_ID,
  team: null,
  authentication_type: 'BASIC',
  required_authentication_type: 'BASIC',
  isLocked: false,
  alert_level: 'ALL',
  features: {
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
    disable_keep_logged_in: false,
  },
  ...rest,
  name: `${name}@sample.test`,
});
