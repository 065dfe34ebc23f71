/*
 * Turns the settings of a template into offers: alerts, offline rule, sensors, services, SNMP
 * communities and access keys. The rights of the user decide which offers exist at all, while the
 * selected devices decide whether one carries a problem. An offer without a value stays in the
 * list but can't be ticked.
 */
import '../bulk/bulk.texts';
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';
import { statusTimeOf } from '@/domain/devices/facts/connectionOf';
import { maySeeSensors, mayUseSharedAlerts } from '@/domain/people/userRights';
import { MASK } from '@/kit/form/PasswordInput';
import { inject } from '@/platform/injector';
import { showsAlerts } from '../detail/deviceRights';
import { translate } from './configurationFile.texts';
import type { DeviceTemplate } from './deviceTemplate';
import { keyOffer } from './keyOffer';
import type { Offer } from './offer';

/** How the device is watched and reached. */
export function settingOffers(template: DeviceTemplate, devices: readonly Device[]): Offer[] {
  const { has_custom_offline, grace_period, communities } = template;
  const user = inject('userService').getUser();
  const { read, write } = communities;
  const hasAlerts = showsAlerts();
  // The offline rule has a value only if it is complete. Switched on with a period that was
  // dropped in reading, such as -5, it has none; switched off it needs no period.
  const all: Offer[] = [
    ...(hasAlerts ? [standardAlertOffer(template)] : []),
    {
      id: 'offline',
      label: translate('EDIT_COLUMN.STATUS_SETTINGS'),
      value:
        has_custom_offline === undefined || (has_custom_offline && grace_period === undefined)
          ? undefined
          : statusTimeOf({ has_custom_offline, grace_period, isOutOfReach: false }).status_time,
      input: { has_custom_offline, grace_period },
      problem:
        devices.some(({ protocol }) => protocol === 'CLUSTER') &&
        translate('MANAGE.IMPORT_CONFIGURATION.MERGED'),
    },
  ];
  // Only a plain true counts, so an answer that is merely truthy or undefined gives no offer.
  if (hasAlerts && mayUseSharedAlerts(user) === true) {
    all.push(sharedAlertOffer(template, devices));
  }
  if (maySeeSensors(user) === true) all.push(...sensorOffers(template));
  // One community is enough for an offer. With only the read community, the version is left out of
  // the input.
  if (read || write) {
    all.push({
      id: 'communities',
      label: translate('EDIT_COLUMN.SNMP'),
      value: `V2 ${MASK}`,
      input: {
        snmp_authentication: {
          // With a version the service forgets the community that isn't given.
          ...(read && write && { version: 'V2' }),
          snmp_read_community: read,
          snmp_write_community: write,
        },
      },
    });
  }
  // The index keeps ids apart when two keys have the same purpose: "key 0" and "key 1". Their
  // inputs are lists, which joinInputs appends to each other.
  return [...all, ...template.keys.map((key, index) => keyOffer(key, `key ${index}`, devices))];
}

/**
 * The input is 0 both for off and for unknown; only the missing value of the unknown case keeps it
 * from switching the alert off.
 */
const standardAlertOffer = ({ hasStandardAlert }: DeviceTemplate): Offer => ({
  id: 'standardAlert',
  label: translate('EDIT_COLUMN.STANDARD_ALERT'),
  value:
    hasStandardAlert === undefined
      ? undefined
      : translate(hasStandardAlert ? 'EDIT_COLUMN.ON' : 'EDIT_COLUMN.OFF'),
  input: { personal_alert_id: hasStandardAlert ? 1 : 0 },
});

/** Alerts of another account are unknown here. */
function sharedAlertOffer({ sharedAlertIds }: DeviceTemplate, devices: readonly Device[]): Offer {
  const profiles = inject('userService').getUser().getEventProfiles() ?? [];
  // If the file names alerts 3 and 9 and the user has only 3, just that one is shown and added.
  // With no match the value is an empty text, which counts as nothing to take over.
  const known = profiles.filter(({ id }) => sharedAlertIds.includes(id));
  return {
    id: 'sharedAlerts',
    label: translate('EDIT_COLUMN.SHARED_ALERTS'),
    value: known.map(({ name }) => name).join(', '),
    input: { event_profile_ids_add: known.map(({ id }) => id) },
    problem:
      devices.some((device) => isSharedByAnother(device.getAgent())) &&
      translate('NOT_AVAILABLE_COLLABORATION'),
  };
}

function sensorOffers({ oid_sensors, tcp_services }: DeviceTemplate): Offer[] {
  const { tcp_services: catalogue } = inject('tcpServicesService').data;
  // Service 4 on port 22 is left out of both text and input if the catalogue has no entry 4, so
  // what is shown is what is sent.
  const services = tcp_services.filter(({ service_id }) => catalogue[service_id]);
  // Both offers are returned even for empty lists: joining nothing gives an empty text, and so an
  // offer that can't be ticked.
  return [
    {
      id: 'sensors',
      label: translate('EDIT_COLUMN.SNMP_SENSORS'),
      value: oid_sensors.map(({ oid, name, custom_name }) => custom_name ?? name ?? oid).join(', '),
      input: { oid_sensors },
    },
    {
      id: 'services',
      label: translate('EDIT_COLUMN.TCP_SERVICES'),
      value: services
        .map(({ service_id, port }) => `${catalogue[service_id]?.name} ${port}`)
        .join(', '),
      input: { tcp_services: services },
    },
  ];
}
