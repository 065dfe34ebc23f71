import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type MergedInterface {
      id: Int
      hw_address: String
      ip_addresses: [String]
      is_online: Boolean
      is_preferred: Boolean
    }

    type SnmpStatus {
      status: String
      "When the collector has checked it"
      last_update: String
    }

    extend type Device {
      interfaces: [MergedInterface]
      snmp_status: SnmpStatus
    }
  `,
};
