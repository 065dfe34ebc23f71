/*
 * Adds to the Device and DeviceDetails types what can be read about makers, models, serials,
 * sensors, access and SNMP credentials. Discovered wraps a single text, in the shape in which the
 * device record keeps vendors, models and serials, so that it stands beside the plain vendor,
 * model and serial.
 */
import type { SchemaPart } from '../search/schema';

/**
 * GraphQL answers only with declared fields, so a key kept in a record stays there as long as no
 * field here names it.
 */
export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type Discovered {
      discovered: String
    }

    type DeviceAccessKey {
      purpose: String
      authentication_status: String
      protocol: String
    }

    "The keys of a version 3 user are never told."
    type SnmpAuthentication {
      version: String
      snmp_read_community: String
      snmp_write_community: String
      username: String
      authentication_protocol: String
      encryption_protocol: String
      fingerprint: String
    }

    type PersonalAlert {
      id: Int
    }

    type OidSensor {
      id: Int
      oid: String
      name: String
      custom_name: String
    }

    type TcpSensor {
      id: Int
      service_id: Int
      port: Int
      status: String
      last_update: String
      service: TcpServiceName
    }

    type TcpServiceName {
      name: String
      description: String
    }

    extend type Device {
      vendors: Discovered
      models: Discovered
      personal_alert: PersonalAlert
      oid_sensors(oids: [String]): [OidSensor]
      tcp_services: [TcpSensor]
      device_access_keys: [DeviceAccessKey]
      snmp_authentication: SnmpAuthentication
    }

    extend type DeviceDetails {
      serials: Discovered
    }
  `,
};
