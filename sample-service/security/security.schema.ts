/*
 * Adds a count of newly seen devices to each agent; GraphQL calls the function of that name on the
 * record itself.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type DeviceDiscovery {
      count: Int
    }

    type SiteSecurity {
      "Devices seen for the first time; both ends in seconds since 1970"
      device_discovery(from: Int!, to: Int!): DeviceDiscovery
    }

    extend type Agent {
      security: SiteSecurity
    }
  `,
};
