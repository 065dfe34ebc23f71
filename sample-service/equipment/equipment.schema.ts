import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type MergedInterface {
      id: Int
      hwAddress: String
      ipAddresses: [String]
      isOnline: Boolean
      isPreferred: Boolean
    }

    type SnmpStatus {
      status: String
    }

    extend type Device {
      interfaces: [MergedInterface]
      snmp_status: SnmpStatus
    }
  `,
};
