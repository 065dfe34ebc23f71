import { askedApart } from '@/api/askedApart';
import { question } from '@/api/question';
import { soundFields } from '@/api/soundFields';
import { soundRecords } from '@/api/soundRecords';
import { graphqlHandler } from '../search/graphqlHandler';
import { deviceKinds } from './deviceKinds';
import type { DeviceRecord } from './deviceRecord';

const MERGED_INTERFACES = `query merged_interfaces($ids: [Int]) {
  devices(filters: { device_ids: $ids }) {
    data { id interfaces {
      id hwAddress: hw_address ipAddresses: ip_addresses isOnline: is_online isPreferred: is_preferred
    } }
  }
}`;

const SNMP_STATUS = `query snmp_status($ids: [Int]) {
  devices(filters: { device_ids: $ids }) { data { snmp_status { status } } }
}`;

const SNMP_CHECK = `query snmp_check($ids: [Int]) {
  devices(filters: { device_ids: $ids }) { data { snmp_status { last_update } } }
}`;

const DOCUMENTATION = `query getConnectedService($ids: [Int]) {
  devices(filters: { device_ids: $ids }) {
    data { documentation_system { asset_url integration { name } } }
  }
}`;

async function askAbout<Answer>(
  query: string,
  id: number,
  lifetime: AbortSignal | undefined,
): Promise<Answer | undefined> {
  const { data } = await graphqlHandler.customQuery<{ devices: { data: Answer[] } }>({
    query,
    variables: { ids: [id] },
    fetchPolicy: 'no-cache',
    lifetime,
  });
  return data.devices.data[0];
}

/** The parts that a merged device was put together from. */
export async function fetchDeviceMergedInterfaces(id: number, lifetime?: AbortSignal) {
  type Merged = Pick<DeviceRecord, 'id' | 'interfaces'>;
  const device = await askAbout<Merged>(MERGED_INTERFACES, id, lifetime);
  return device && soundFields(device, { interfaces: deviceKinds.interfaces });
}

interface SnmpCheck {
  status?: 'CHECKING' | 'READING_DATA' | 'NOT_FOUND' | 'NOT_READING_DATA';
  /** When the collector has checked it. */
  last_update?: string | null;
}

/** Whether the site's collector reads the device over SNMP. */
export const snmpStatus = question('snmpStatus', async (lifetime, deviceId: number) => {
  const ask = (query: string) =>
    askAbout<{ snmp_status?: SnmpCheck | null }>(query, deviceId, lifetime);
  const [device, check] = await Promise.all([
    ask(SNMP_STATUS),
    askedApart('The SNMP status', ask(SNMP_CHECK)),
  ]);
  return device?.snmp_status ? { ...check?.snmp_status, ...device.snmp_status } : null;
});

export interface DocumentationPage {
  asset_url: string;
  integration: { name: string };
}

/** The pages about a device in the documentation systems that the account is connected to. */
export const documentationPages = question(
  'documentationPages',
  async (lifetime, deviceId: number) => {
    const device = await askAbout<{ documentation_system?: DocumentationPage[] | null }>(
      DOCUMENTATION,
      deviceId,
      lifetime,
    );
    const needs = ['asset_url', 'integration'] as const;
    return soundRecords(device?.documentation_system, 'Pages about a device', needs);
  },
);
