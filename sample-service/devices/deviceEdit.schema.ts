import { findFullSites } from '../alerting/mostSharedAlerts';
import { type Changes, editEach } from '../search/bulkEdit';
import type { SchemaPart } from '../search/schema';
import { changeDevice } from './changeDevice';
import { findDevicesBy } from './findDevices';

interface Edit {
  device_ids: number[];
  device_data: Changes;
}

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type UpdateDeviceError implements UpdateError {
      property: String
      reason: String
      device_id: Int
    }

    input DeviceInput {
      name: String
      vendor: String
      model: String
      importance: String
      user_type: Int
      details: DeviceDetailsInput
      has_custom_offline: Boolean
      grace_period: Int
      "0 takes the alert away"
      personal_alert_id: Int
      event_profile_ids: [Int]
      event_profile_ids_add: [Int]
      snmp_authentication: SnmpAuthenticationInput
    }

    input SnmpAuthenticationInput {
      version: String
      snmp_read_community: String
      snmp_write_community: String
      username: String
      authentication_protocol: String
      authentication_key: String
      encryption_protocol: String
      encryption_key: String
    }

    input DeviceDetailsInput {
      room: String
      zone: String
      serial: String
    }

    extend type Mutation {
      update_devices(device_ids: [Int]!, device_data: DeviceInput!): UpdateResult
    }
  `,
  mutation: {
    update_devices: ({ device_ids, device_data }: Edit, asker) => {
      const { data } = findDevicesBy(asker, { device_ids });
      const full = findFullSites(
        asker.world.records,
        data.map(({ agent_id }) => agent_id),
        device_data.event_profile_ids_add,
      ).map((error) => ({
        ...error,
        device_ids: data.filter((one) => one.agent_id === error.agent_id).map(({ id }) => id),
      }));
      const refused = new Set(full.flatMap((site) => site.device_ids));
      const { errors } = editEach(
        data.filter(({ id }) => !refused.has(id)),
        device_ids.filter((id) => !refused.has(id)),
        device_data,
        changeDevice,
        (device_id) => ({ __typename: 'UpdateDeviceError', device_id }),
      );
      return { errors: [...errors, ...full] };
    },
  },
};
