import { askedApart } from '@/api/askedApart';
import { isSilence } from '@/api/failure';
import { question } from '@/api/question';
import { isFoundIn } from '@/platform/pastedText';
import {
  oidSensorSuggestionHandler,
  oidValueHandler,
} from '@/requests/devices/deviceSensorHandlers';
import { graphqlHandler } from '@/requests/search/graphqlHandler';

/** Large switches offer thousands. */
export const RESULTS_LIMIT = 300;

const SUPPORTED_MIBS = `query supported_mibs($id: Int, $text: String, $limit: Int) {
  devices(filters: { device_ids: [$id] }) {
    data { supported_mib(filters: { node_type: ["SCALAR", "COLUMN"], text_match: $text }, limit: $limit) {
      mib_count
      data { oid name description value_type node_type }
    } }
  }
}`;

/** For a service that searches in another way. */
const ALL_SUPPORTED_MIBS = `query all_supported_mibs($id: Int) {
  devices(filters: { device_ids: [$id] }) {
    data { supported_mib { mib_count data { oid name description value_type node_type } } }
  }
}`;

const MIBS_OF_NODES = `query mibs_of_nodes($id: Int, $text: String, $limit: Int) {
  devices(filters: { device_ids: [$id] }) {
    data { supported_mib(filters: { node_type: ["SCALAR", "COLUMN"], text_match: $text }, limit: $limit) {
      data { oid mib_oid }
    } }
  }
}`;

/** Something that a device tells: once, or for each row of a table. */
export interface MibNode {
  oid: string;
  name: string;
  description?: string | null;
  value_type: number;
  node_type: 'SCALAR' | 'COLUMN';
  /** The MIB that it belongs to. */
  mib_oid?: string | undefined;
}

interface SupportedMib {
  mib_count: number;
  data: MibNode[];
}

/** What a device offers over SNMP, with these letters in it. */
export const supportedMibs = question(
  'supportedMibs',
  async (lifetime, id: number, text: string): Promise<SupportedMib> => {
    const ask = async (query: string) => {
      const { data } = await graphqlHandler.customQuery<{
        devices: { data: { supported_mib?: SupportedMib | null }[] };
      }>({
        query,
        variables: { id, ...(text && { text }), limit: RESULTS_LIMIT },
        fetchPolicy: 'no-cache',
        lifetime,
      });
      return data.devices.data[0]?.supported_mib ?? { mib_count: 0, data: [] };
    };
    const [found, mibs] = await Promise.all([
      ask(SUPPORTED_MIBS).catch(async (error) => {
        if (isSilence(error) || lifetime?.aborted) throw error;
        const { mib_count, data } = await ask(ALL_SUPPORTED_MIBS);
        return { mib_count, data: data.filter(hasLetters(text)).slice(0, RESULTS_LIMIT) };
      }),
      askedApart('What a device offers over SNMP', ask(MIBS_OF_NODES)),
    ]);
    const mibOf = new Map(mibs?.data.map(({ oid, mib_oid }) => [oid, mib_oid]));
    return {
      ...found,
      data: found.data.map((node) => ({ ...node, mib_oid: mibOf.get(node.oid) })),
    };
  },
);

const hasLetters = (text: string) => (node: MibNode) =>
  ['SCALAR', 'COLUMN'].includes(node.node_type) &&
  isFoundIn(`${node.name} ${node.description} ${node.oid}`, text);

const MIB_DISCOVERY = `query mib_discovery($siteId: Int) {
  agents(filters: { agent_ids: [$siteId] }) { data { mib_discovery_last_timestamp } }
}`;

/** When the collector last asked the devices of its site what they offer. */
export const lastMibDiscovery = question('lastMibDiscovery', async (lifetime, siteId: number) => {
  const { data } = await graphqlHandler.customQuery<{
    agents: { data: { mib_discovery_last_timestamp?: string | null }[] };
  }>({ query: MIB_DISCOVERY, variables: { siteId }, fetchPolicy: 'no-cache', lifetime });
  return data.agents.data[0]?.mib_discovery_last_timestamp ?? null;
});

/** What a column has in each of its rows now, by OID. */
export const columnValues = question(
  'columnValues',
  (_lifetime, siteId: number, deviceId: number, oid: string) =>
    oidValueHandler.getOidValue(deviceId, oid, siteId),
);

/** What is worth watching on a device of this kind. */
export const suggestedOids = question(
  'suggestedOids',
  (lifetime, siteId: number, deviceId: number) =>
    oidSensorSuggestionHandler.getSuggestedOid(deviceId, siteId, lifetime),
);
