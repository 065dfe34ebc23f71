import './bulk.texts';
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';
import { type ColumnValue, EMPTY_VALUE, isShared, multipleValues, summarize } from './columnValue';
import { type SharedAlertsValue, summarizeSharedAlerts } from './sharedAlerts';
import { SECRET_MASK } from './storedSecret';
import { summarizeTick, type TickValue } from './tickValue';
import { summarizeSensors, summarizeServices } from './watchedLists';

type Watched = Pick<
  Device,
  | 'protocol'
  | 'has_custom_offline'
  | 'grace_period'
  | 'defineStatusUpdateTime'
  | 'event_profile_ids'
  | 'getEventProfiles'
  | 'getAgent'
  | 'oid_sensors'
  | 'tcp_services'
  | 'personal_alert'
  | 'snmp_authentication'
>;

export interface DeviceSettings {
  statusSettings: ColumnValue;
  sharedAlerts: SharedAlertsValue;
  standardAlert: TickValue;
  snmpSensors: ColumnValue;
  tcpServices: ColumnValue;
  snmpVersion: ColumnValue;
  snmp_communities: { read: ColumnValue; read_write: ColumnValue };
}

const STANDARD_ALERT = 1;

/** How the devices are watched, and what they have in common of it. */
export function summarizeSettings(devices: readonly Watched[]): DeviceSettings {
  const sensors = devices.map(({ oid_sensors = [] }) => oid_sensors.map(({ oid }) => oid));
  const services = devices.map(({ tcp_services = [] }) => tcp_services);
  const areShared = devices.some((device) => isSharedByAnother(device.getAgent()));
  return {
    statusSettings: summarizeStatusSettings(devices),
    sharedAlerts: summarizeSharedAlerts(devices, areShared),
    standardAlert: summarizeTick(devices, {
      read: ({ personal_alert }) => personal_alert?.id,
      yes: STANDARD_ALERT,
      texts: ['EDIT_COLUMN.ON', 'EDIT_COLUMN.OFF'],
    }),
    snmpSensors: summarizeSensors(sensors),
    tcpServices: summarizeServices(services),
    snmpVersion: summarize(devices, ({ snmp_authentication }) =>
      snmp_authentication?.version?.slice(0, 2),
    ),
    snmp_communities: {
      read: summarizeSecret(devices, 'snmp_read_community'),
      read_write: summarizeSecret(devices, 'snmp_write_community'),
    },
  };
}

/** Merged devices have none. */
function summarizeStatusSettings(devices: readonly Watched[]): ColumnValue {
  if (devices.some(({ protocol }) => protocol === 'CLUSTER')) {
    return { ...EMPTY_VALUE, disabled: true };
  }
  const areAlike =
    isShared(devices, ({ has_custom_offline }) => has_custom_offline) &&
    isShared(devices, ({ grace_period }) => grace_period);
  if (!areAlike) return multipleValues();
  return summarize(devices, (device) => device.defineStatusUpdateTime().status_time);
}

function summarizeSecret(
  devices: readonly Watched[],
  name: 'snmp_read_community' | 'snmp_write_community',
): ColumnValue {
  const value = summarize(devices, ({ snmp_authentication }) => snmp_authentication?.[name]);
  return value.unique ? { ...value, label: SECRET_MASK } : value;
}
