/*
 * Adds the GraphQL types for interfaces, SNMP status and integrations, and hangs them on Device by
 * extending it, so the joined schema must define Device itself. All these fields may be null.
 */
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

    type SetupIntegration {
      type: String
      "LOCKED while it waits for credentials, else UNLOCKED"
      status: String
    }

    extend type Device {
      setup_integrations: [SetupIntegration]
      interfaces: [MergedInterface]
      snmp_status: SnmpStatus
    }
  `,
};
