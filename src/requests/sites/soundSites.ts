import { soundRecords } from '@/api/soundRecords';
import type { AgentRecord } from './agentRecord';

/** The sites that can be shown. One that does not tell how it is counts neither as online nor as offline. */
export const soundSites = <Site extends Pick<AgentRecord, 'id' | 'display_name' | 'status'>>(
  sites: readonly Site[],
  what: string,
): Site[] =>
  soundRecords(sites, what, ['id', 'display_name', 'status'], ['display_name']).map((site) =>
    typeof site.status.value === 'string'
      ? site
      : { ...site, status: { ...site.status, value: '' } },
  );
