import type { SearchedDevice } from '@/requests/devices/searchedDevice';

type AskedDevice = Pick<SearchedDevice, 'id' | 'agent_id' | 'status' | 'agent_status'>;

const OF_A_SITE = 2;
const ENOUGH = 10;

/**
 * In which order devices are asked when something is read on many of them: a few at a time, and never many
 * of one site, since its collector has to ask them all.
 */
export function indexFetchBulkBuilder(
  supportedIds: readonly number[],
  devices: readonly AskedDevice[],
): [siteId: string, deviceId: number][][] {
  const supported = new Set(supportedIds);
  const bySite = new Map<number, number[]>();
  for (const { id, agent_id, status, agent_status } of devices.toSorted(bySiteId)) {
    if (status !== 'ONLINE' || agent_status !== 'ONLINE' || !supported.has(id)) continue;
    bySite.set(agent_id, [...(bySite.get(agent_id) ?? []), id]);
  }
  const bulks: [string, number][][] = [];
  while (bySite.size > 0) {
    const bulk: [string, number][] = [];
    for (const [siteId, waiting] of bySite) {
      const asked = waiting.splice(0, OF_A_SITE);
      bulk.push(...asked.map((id): [string, number] => [String(siteId), id]));
      if (waiting.length === 0) bySite.delete(siteId);
      if (bulk.length >= ENOUGH) break;
    }
    bulks.push(bulk);
  }
  return bulks;
}

const bySiteId = (one: AskedDevice, other: AskedDevice) => one.agent_id - other.agent_id;
