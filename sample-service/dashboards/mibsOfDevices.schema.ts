/*
 * Answers which SNMP nodes a choice of devices can tell, grouped by MIB. The nodes come from the
 * fixed list MIB_NODES, joined by table entries that are derived from it once at loading. The
 * devices do not narrow the nodes: they decide whether there is an answer at all, and every group
 * lists the same device ids.
 */
import { findDevicesBy } from '../devices/findDevices';
import type { SchemaPart } from '../search/schema';
import { MIB_NODES, type MibNode } from '../snmpSensors/mibs';

interface Wanted {
  device_ids: number[];
  node_type?: string[] | null;
  text_match?: string | null;
  oid?: string | null;
}

type ServedNode = Pick<MibNode, 'name' | 'description' | 'value_type' | 'mib_oid' | 'mib_name'> & {
  oid: string;
  node_type: MibNode['node_type'] | 'TABLE';
};

/** Columns stand below the row of their table. */
const TABLES: ServedNode[] = [
  { name: 'ifTable', mib_name: 'Interfaces', description: 'What each port is and does.' },
  { name: 'dskTable', mib_name: 'Disks', description: 'The disks that are watched.' },
].map((table) => {
  // The OID of the table is that of its row without the last number: a mib_oid ending in .2.2.1
  // gives one ending in .2.2.
  const { mib_oid = '' } = MIB_NODES.find(({ mib_name }) => mib_name === table.mib_name) ?? {};
  const oid = mib_oid.replace(/\.\d+$/, '');
  return { ...table, oid, mib_oid, node_type: 'TABLE', value_type: 1 };
});

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    "What several devices tell over SNMP, by the MIB that describes it"
    type MibOfDevices {
      mib_id: String
      mib_name: String
      device_ids: [Int]
      oids: [MibNode]
    }

    type MibOfDevicesList {
      data: [MibOfDevices]
    }

    extend type Query {
      "With the OID of a table only what stands in it"
      supported_mib(
        device_ids: [Int]!
        node_type: [String]
        text_match: String
        oid: String
      ): MibOfDevicesList
    }
  `,
  query: {
    supported_mib({ device_ids, node_type, text_match, oid }: Wanted, asker) {
      const devices = findDevicesBy(asker, { device_ids }).data;
      // Devices without SNMP credentials are left out of the answer, silently.
      const able = devices.filter(({ snmp_authentication }) => snmp_authentication);
      const wanted = text_match?.toLowerCase() ?? '';
      // The dot after the wanted OID keeps 1.3.6 from matching 1.3.60, and also leaves out the
      // node with exactly that OID. The text may stand in any of the four joined fields, in any
      // case.
      const nodes = [...TABLES, ...MIB_NODES].filter(
        (node) =>
          (!node_type || node_type.includes(node.node_type)) &&
          (!oid || node.oid.startsWith(`${oid}.`)) &&
          `${node.name} ${node.description} ${node.mib_name} ${node.oid}`
            .toLowerCase()
            .includes(wanted),
      );
      // Without a single able device the list is empty, even if nodes match.
      const names = able.length > 0 ? [...new Set(nodes.map(({ mib_name }) => mib_name))] : [];
      return {
        data: names.map((mib_name) => {
          const oids = nodes.filter((node) => node.mib_name === mib_name);
          return { mib_id: oids[0]?.mib_oid, mib_name, device_ids: able.map(({ id }) => id), oids };
        }),
      };
    },
  },
};
