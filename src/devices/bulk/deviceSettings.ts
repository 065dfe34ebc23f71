/*
 * Sums up, column by column, how a selection of devices is watched. The rule is nearly the same
 * throughout: read one value from each device, then show it if they share it, and otherwise say
 * that there are several or none. Offline rules, SNMP versions and communities need more care and
 * have functions of their own here, while the other columns go to imported helpers.
 */
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';
import { MASK } from '@/kit/form/PasswordInput';
import { type OfflineRule, toOfflineRule } from '../actions/offlineRule';
import { translate } from './bulk.texts';
import { type ColumnValue, EMPTY_VALUE, isShared, multipleValues, summarize } from './columnValue';
import { type KeysValue, summarizeKeys } from './summarizeKeys';
import { type SharedAlertsValue, summarizeSharedAlerts } from './summarizeSharedAlerts';
import { summarizeTick, type TickValue } from './tickValue';
import { summarizeSensors, summarizeServices } from './watchedLists';

/**
 * The parts of a device that the summaries may read. One that needs a further field has to add it
 * here.
 */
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
  | 'device_access_keys'
  | 'getRequiredCredentials'
>;

export interface OfflineValue extends ColumnValue {
  /** Begins with what all have. */
  rule: OfflineRule;
}

export interface DeviceSettings {
  statusSettings: OfflineValue;
  sharedAlerts: SharedAlertsValue;
  standardAlert: TickValue;
  snmpSensors: ColumnValue;
  tcpServices: ColumnValue;
  accessKeys: KeysValue;
  snmpVersion: ColumnValue;
  /** Whether several devices of one version also have the same credentials. */
  snmpCredentials?: ColumnValue | undefined;
  snmp_communities: { read: ColumnValue; read_write: ColumnValue };
}

const STANDARD_ALERT = 1;

/** How the devices are watched, and what they have in common of it. */
export function summarizeSettings(devices: readonly Watched[]): DeviceSettings {
  // A missing list counts as an empty one, so a device of which nothing is told compares like one
  // without sensors.
  const sensors = devices.map(({ oid_sensors }) => (oid_sensors ?? []).map(({ oid }) => oid));
  const services = devices.map(({ tcp_services }) => tcp_services ?? []);
  // One device on a site shared by someone else is enough to affect the shared alerts of the whole
  // selection.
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
    accessKeys: summarizeKeys(devices),
    ...summarizeSnmp(devices),
    snmp_communities: {
      read: summarizeSecret(devices, 'snmp_read_community'),
      read_write: summarizeSecret(devices, 'snmp_write_community'),
    },
  };
}

/**
 * Stands in wherever the selection has no rule in common, so that the value always carries a
 * complete one.
 */
const USUAL_RULE: OfflineRule = { isCustom: false, hours: '0', minutes: '2' };

/** Merged devices have none. */
function summarizeStatusSettings(devices: readonly Watched[]): OfflineValue {
  const [first] = devices;
  // An empty selection ends here too, which lets the code below rely on a first device. One merged
  // device among many disables the column for the rest.
  if (!first || devices.some(({ protocol }) => protocol === 'CLUSTER')) {
    return { ...EMPTY_VALUE, disabled: true, rule: USUAL_RULE };
  }
  // The period alone is not enough: 5400 seconds with has_custom_offline set and 5400 without it
  // are different settings.
  const areAlike =
    isShared(devices, ({ has_custom_offline }) => has_custom_offline) &&
    isShared(devices, ({ grace_period }) => grace_period);
  if (!areAlike) return { ...multipleValues(), rule: USUAL_RULE };
  // From here on flag and period are the same on all devices, so the rule of the first speaks for
  // the others.
  const value = summarize(devices, (device) => device.defineStatusUpdateTime().status_time);
  return { ...value, rule: toOfflineRule(first) };
}

function summarizeSnmp(devices: readonly Watched[]) {
  // Cuts the version to its first two characters: V3_AUTH_PRIV becomes V3, so devices that differ
  // only in what follows still count as one version.
  const versionOf = ({ snmp_authentication }: Watched) => snmp_authentication?.version?.slice(0, 2);
  if (!isShared(devices, versionOf)) {
    return { snmpVersion: { label: translate('EDIT_COLUMN.MULTIPLE_VERSIONS'), unique: true } };
  }
  const snmpVersion = summarize(devices, versionOf);
  // With a single device, or no version in common, there are no credentials to compare and
  // snmpCredentials is left out.
  if (devices.length < 2 || !snmpVersion.unique) return { snmpVersion };
  // Fingerprints tell whether the credentials are the same without putting their contents into the
  // summary.
  const areAlike = isShared(devices, ({ snmp_authentication }) => snmp_authentication?.fingerprint);
  const same = { label: translate('EDIT_COLUMN.SAME_VALUES'), unique: true };
  return { snmpVersion, snmpCredentials: areAlike ? same : multipleValues() };
}

function summarizeSecret(
  devices: readonly Watched[],
  name: 'snmp_read_community' | 'snmp_write_community',
): ColumnValue {
  // The communities themselves are compared, but a shared one would become the label. The mask has
  // to come after the spread to replace it. The other labels name no community and can stay.
  const value = summarize(devices, ({ snmp_authentication }) => snmp_authentication?.[name]);
  return value.unique ? { ...value, label: MASK } : value;
}
