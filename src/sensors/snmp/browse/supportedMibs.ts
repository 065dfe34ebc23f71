import { question } from '@/api/question';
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
      data { oid name description value_type node_type mib_oid mib_name }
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
  mib_oid: string;
  mib_name?: string | null;
}

interface SupportedMib {
  mib_count: number;
  data: MibNode[];
}

/** What a device offers over SNMP, with these letters in it. */
export const supportedMibs = question(
  'supportedMibs',
  async (lifetime, deviceId: number, text: string): Promise<SupportedMib> => {
    const { data } = await graphqlHandler.customQuery<{
      devices: { data: { supported_mib?: SupportedMib | null }[] };
    }>({
      query: SUPPORTED_MIBS,
      variables: { id: deviceId, text, limit: RESULTS_LIMIT },
      fetchPolicy: 'no-cache',
      lifetime,
    });
    return data.devices.data[0]?.supported_mib ?? { mib_count: 0, data: [] };
  },
);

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
