/*
 * Extends DeviceInput with three lists that update_devices takes out of the device data and hands
 * to configureDevice, apart from the plain changes that go through changeDevice.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    input OidSensorInput {
      oid: String!
      name: String
      custom_name: String
    }

    input TcpSensorInput {
      service_id: Int!
      port: Int!
    }

    input AccessKeyInput {
      purpose: String!
      username: String!
      password: String!
    }

    extend input DeviceInput {
      "Watched besides those that a device has already"
      oid_sensors: [OidSensorInput]
      tcp_services: [TcpSensorInput]
      device_access_keys: [AccessKeyInput]
    }
  `,
};
