import type { SchemaPart } from '../search/schema';

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    extend type Agent {
      is_tarvex_box: Boolean
      capabilities: [String]
      important_devices_total: Int
      important_devices_offline: Int
    }

    extend type Licence {
      id: Int
      type: String
      bound_mac_address: String
    }

    extend type AgentSettings {
      alert_level: String
      wake_up_timestamp: Float
    }
  `,
};
