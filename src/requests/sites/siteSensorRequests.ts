/*
 * Counts the sensors of one site, from either of two sources that fill the same result. The
 * GraphQL query brings the site and its devices in one answer, while the older address brings the
 * site's totals with a record of devices keyed by id. Both pass their raw counts through `whole`,
 * so a count that is absent or null becomes 0. The custom driver counts come from the query alone,
 * and `limit` from the older address alone.
 */
import { graphqlQuery } from '@/api/graphql';
import { HttpClientService } from '@/api/host/httpClientService';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';

/** Sensors in use on a site and on each of its devices. */
export interface SensorsConsumption {
  id: number;
  sensorsCount: number;
  tcpCount: number;
  snmpCount: number;
  customDriversCount?: number;
  limit?: number;
  devices: { id: number; sensorsUsage: DeviceSensorsUsage }[];
}

export interface DeviceSensorsUsage {
  snmp: number;
  tcp: number;
  customDrivers?: number;
  total: number;
}

/**
 * Text is read up to the first character that is no digit, so "12" gives 12 and "12.9" gives 12 as
 * well. Text that does not start with a number gives NaN.
 */
type Count = number | string | null;

interface Usage {
  id: number;
  counters: { usage: Partial<Record<'sensor' | 'snmp' | 'tcp' | 'custom_driver', Count>> | null };
}

interface VigilCount {
  value: Count;
  limit: Count;
  tcp_sensor_count: Count;
  snmp_sensor_count: Count;
  /** Perhaps only those that have sensors. */
  devices?: Record<string, { snmp_count?: Count; tcp_count?: Count }> | null;
}

const SENSORS = `query sensors_consumption($agent_id: Int) {
  agents(filters: { agent_ids: [$agent_id] }) {
    data { id counters { usage { sensor snmp tcp custom_driver } } }
  }
  devices(filters: { agent_filters: { agent_ids: [$agent_id] } }) {
    data { id counters { usage { sensor snmp tcp custom_driver } } }
  }
}`;

/** The service writes some counts as text. */
const whole = (count: Count | undefined): number => Number.parseInt(String(count ?? 0), 10);

export async function getSensorsConsumption(
  siteId: number,
  lifetime?: AbortSignal,
): Promise<SensorsConsumption> {
  const { data } = await graphqlQuery<{ agents: { data: Usage[] }; devices: { data: Usage[] } }>({
    query: SENSORS,
    variables: { agent_id: siteId },
    fetchPolicy: 'no-cache',
    lifetime,
  });
  // An empty list ends in the error below, so that a site the service left out does not pass for
  // one with zero sensors.
  const [site] = soundRecords(data.agents.data, 'The count of sensors', ['counters']);
  if (!site) throw new Error(`The service counted no sensors of site ${siteId}`);
  // `usage` may be null, which can not be destructured. The empty object leaves each count
  // undefined, and `whole` makes 0 of that.
  const { sensor, tcp, snmp, custom_driver } = site.counters.usage ?? {};
  return {
    id: siteId,
    sensorsCount: whole(sensor),
    tcpCount: whole(tcp),
    snmpCount: whole(snmp),
    customDriversCount: whole(custom_driver),
    devices: soundRecords(data.devices.data, 'The count of sensors', ['id', 'counters']).map(
      ({ id, counters: { usage } }) => ({
        id,
        sensorsUsage: {
          snmp: whole(usage?.snmp),
          tcp: whole(usage?.tcp),
          customDrivers: whole(usage?.custom_driver),
          total: whole(usage?.sensor),
        },
      }),
    ),
  };
}

/** The older count, for accounts without the new sensor limits. */
export async function getAgentVigils(
  siteId: number,
  lifetime?: AbortSignal,
): Promise<SensorsConsumption> {
  const { data } = await HttpClientService.getClient().get<VigilCount>(
    userAddress('agent/:agent_id/vigil-count', { agent_id: siteId }),
    { lifetime },
  );
  return {
    id: siteId,
    sensorsCount: whole(data.value),
    tcpCount: whole(data.tcp_sensor_count),
    snmpCount: whole(data.snmp_sensor_count),
    limit: whole(data.limit),
    devices: Object.entries(data.devices ?? {}).map(([id, { snmp_count, tcp_count }]) => {
      // Both are made numbers before they are added: "4" and 3 give 7, where the raw values would
      // join to "43". The sum serves as the total, since this answer gives a device none.
      const snmp = whole(snmp_count);
      const tcp = whole(tcp_count);
      return { id: Number(id), sensorsUsage: { snmp, tcp, total: snmp + tcp } };
    }),
  };
}
