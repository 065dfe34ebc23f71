/*
 * Offers the update_devices mutation, which changes many devices in one call. A request with an
 * overlay goes to linkOverlay and ends there. Otherwise the devices are found, those of sites that
 * refuse are set aside, and the rest are edited and then configured. Refusals do not stop the
 * call: they come back in the result beside the errors of single devices, while willing devices
 * are changed.
 */
import { findFullSites } from '../alerting/mostSharedAlerts';
import { refuseNonsense } from '../core/changes';
import type { World } from '../core/records';
import type { WrittenCredentials } from '../equipment/createSnmpCredentials';
import { type Changes, editEach } from '../search/bulkEdit';
import type { SchemaPart } from '../search/schema';
import { linkOverlay } from '../snmpSensors/linkOverlay';
import { changeDevice, type DeviceChanges } from './changeDevice';
import { configureDevice, type DeviceConfiguration } from './configureDevice';
import { findDevicesBy } from './findDevices';
import { isPatience } from './gracePeriod';

interface Edit {
  device_ids: number[];
  /**
   * Read only when an overlay is linked; plain edits go by device_ids alone.
   */
  custom_filter_id?: number | null;
  device_data: Changes & DeviceChanges & DeviceConfiguration & { overlay_id?: number | null };
}

/** Their collectors know nothing of version 3 yet. */
function findOldCollectors(
  { sites }: World['records'],
  ids: number[],
  written: WrittenCredentials | undefined,
) {
  // Without credentials, or with credentials that name no version, there is nothing to refuse.
  if (!written?.version?.startsWith('V3')) return [];
  // The ids are those of sites. One that is not in the records has no version to compare and drops
  // out without an error.
  return ids
    .filter((id) => sites.get(id)?.version.agent === '5.2.0')
    .map((agent_id) => ({
      __typename: 'UpdateAgentError',
      property: 'snmp_authentication',
      reason: 'Agent does not support SNMPv3',
      agent_id,
    }));
}

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type UpdateDeviceError implements UpdateError {
      error_code: String
      property: String
      reason: String
      device_id: Int
    }

    enum Importance { VITAL FLOATING }

    input DeviceInput {
      name: String
      vendor: String
      model: String
      importance: Importance
      user_type: Int
      details: DeviceDetailsInput
      has_custom_offline: Boolean
      grace_period: Int
      "0 takes the alert away"
      personal_alert_id: Int
      event_profile_ids: [Int]
      event_profile_ids_add: [Int]
      snmp_authentication: SnmpAuthenticationInput
      "Links a ready-made set of SNMP sensors, and takes no other change beside it"
      overlay_id: Int
    }

    input SnmpAuthenticationInput {
      version: String
      snmp_read_community: String
      snmp_write_community: String
      username: String
      authentication_protocol: SnmpAuthenticationProtocol
      authentication_key: String
      encryption_protocol: SnmpEncryptionMethod
      encryption_key: String
    }

    "Those of a site's default are written with a hyphen"
    enum SnmpAuthenticationProtocol { MD5 SHA SHA224 SHA256 SHA384 SHA512 }
    enum SnmpEncryptionMethod { DES AES AES256B AES256R }

    input DeviceDetailsInput {
      room: String
      zone: String
      serial: String
    }

    extend type Mutation {
      "The saved filter adds its devices to an overlay's"
      update_devices(
        device_ids: [Int]!
        custom_filter_id: Int
        device_data: DeviceInput!
      ): UpdateResult
    }
  `,
  mutation: {
    update_devices({ device_ids, custom_filter_id, device_data }: Edit, asker) {
      const { overlay_id } = device_data;
      // The loose comparison treats null like a missing id but lets 0 through to linkOverlay.
      // Returning here means that the other members of device_data are neither checked nor
      // applied.
      if (overlay_id != null) {
        return { errors: linkOverlay(asker, { device_ids, custom_filter_id }, overlay_id) };
      }
      const { oid_sensors, tcp_services, device_access_keys, ...changes } = device_data;
      // Checked before any device is looked up, so a bad value changes nothing. An absent or null
      // period is replaced by 1, the lowest value isPatience takes, and passes; 0 is kept by `??`
      // and refused.
      refuseNonsense({ grace_period: changes.grace_period ?? 1 }, { grace_period: isPatience });
      const found = findDevicesBy(asker, { device_ids }).data;
      const sites = [...new Set(found.map(({ agent_id }) => agent_id))];
      // A site refuses for all of its devices at once.
      const refusals = [
        ...findFullSites(asker.world.records, sites, device_data.event_profile_ids_add),
        ...findOldCollectors(asker.world.records, sites, device_data.snmp_authentication),
      ].map((refusal) => ({
        ...refusal,
        device_ids: found.filter((one) => one.agent_id === refusal.agent_id).map(({ id }) => id),
      }));
      // Say devices 1 and 2 belong to site 107000 and 20001 to site 107001, which refuses: the set
      // holds 20001, and 1 and 2 are still edited. Ids of a site that refuses for two reasons are
      // held once.
      const refused = new Set(refusals.flatMap((refusal) => refusal.device_ids));
      const errorOf = (device_id: number) => ({ __typename: 'UpdateDeviceError', device_id });
      const willing = found.filter(({ id }) => !refused.has(id));
      // Refused ids leave both the records and the list of ids; one left only in the list would
      // stand there without its record.
      const { errors } = editEach(
        willing,
        device_ids.filter((id) => !refused.has(id)),
        changes,
        changeDevice,
        errorOf,
      );
      const configuration = { oid_sensors, tcp_services, device_access_keys };
      // Runs after the edit and for the same willing devices. The error is spread last, so its own
      // members win over those of errorOf.
      const unconfigured = willing.flatMap((device) =>
        configureDevice(asker.world, device, configuration).map((error) => ({
          ...errorOf(device.id),
          ...error,
        })),
      );
      return { errors: [...errors, ...unconfigured, ...refusals] };
    },
  },
};
