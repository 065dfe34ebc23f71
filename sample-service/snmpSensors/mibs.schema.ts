/*
 * Adds to the GraphQL schema what SNMP tells: the MIB nodes that a device supports and the
 * overlays it can be watched with. It brings no resolvers; the siteFields and deviceFields of this
 * area supply members of the same names. Agent and Device are only extended, so other schema parts
 * have to define them.
 */
import type { SchemaPart } from '../search/schema';

/**
 * MibNode.value_type is one of the numbers from mibs.ts, while OverlayValue.value_type is a word
 * such as 'ENUM'.
 */
export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type MibNode {
      oid: String
      name: String
      description: String
      "1: a text, 2: a number, 3: one of several texts"
      value_type: Int
      "SCALAR: once on a device, COLUMN: once for each row of a table"
      node_type: String
      mib_oid: String
      mib_name: String
    }

    type SupportedMib {
      mib_count: Int
      data: [MibNode]
    }

    input MibFilters {
      node_type: [String]
      text_match: String
    }

    type OverlayValue {
      display_name: String
      variable_path_suffix: String
      units: String
      value_type: String
    }

    type OverlayTable {
      display_name: String
      variable_path: String
      columns: [OverlayValue]
    }

    "Either of them"
    type OverlayLayout {
      scalars: [OverlayValue]
      tables: [OverlayTable]
    }

    type MibOverlay {
      id: Int
      name: String
      display_name: String
      description: String
      category: String
      sensor_cost: Int
      variable_path: String
      is_linked: Boolean
      link_creation_time: String
      layout: OverlayLayout
    }

    extend type Agent {
      mib_discovery_last_timestamp: String
    }

    extend type Device {
      mib_overlay: [MibOverlay]
      supported_mib(filters: MibFilters, limit: Int): SupportedMib
    }
  `,
};
