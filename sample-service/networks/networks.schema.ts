/*
 * Adds the network types to the GraphQL schema and extends Agent and AgentCounters, which have to
 * be declared elsewhere. The field names match what siteFields returns, so they change together.
 */
import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type Network {
      name: String
      address: String
      netmask: Int
      allowed: Boolean
    }

    type NetworkInterfaces {
      attached: [Network]
      routed: [Network]
      big_networks_alert: String
      partially_scanned: Boolean
    }

    type NetworkCounters {
      attached_networks: Int
      routed_networks: Int
      external_hosts: Int
    }

    extend type Agent {
      network_interfaces: NetworkInterfaces
    }

    extend type AgentCounters {
      network_interfaces: NetworkCounters
      software_integrations: Int
    }
  `,
};
