import { question } from '@/api/question';
import { httpClient, versionedClient } from '@/api/sessionClient';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';

/** Something that happened on a site, or a note about it. */
export interface LogEntry {
  user?: string;
  type: string;
  /** Refines the type. */
  subtype?: string;
  /** A number counts milliseconds since 1970; those of a note are also its id. */
  timestamp: number | string;
  description?: string;
  /** "Unknown" for one that is no longer there. */
  device_name?: string;
  /** 0 for none. */
  device_id?: number;
}

/** One part of the log, by the service's name for it. */
export type LogCategory = 'remote-connection';

const note = (siteId: number, activityId?: LogEntry['timestamp']) =>
  userAddress('agent/:agent_id/activity-log/note/:activity_id?', {
    agent_id: siteId,
    activity_id: activityId,
  });

export async function getLogging(
  siteId: number,
  category?: LogCategory,
  lifetime?: AbortSignal,
): Promise<LogEntry[]> {
  const address = userAddress('agent/:agent_id/activity-log/enriched', {
    agent_id: siteId,
    category,
  });
  const { data } = await httpClient.get<LogEntry[]>(address, { lifetime });
  return soundRecords(data, 'The activity log', ['type', 'timestamp']).filter(
    (entry) => !Number.isNaN(timeOf(entry)),
  );
}

/** What happened on a site, the latest first. */
export const siteActivity = question(
  'siteActivity',
  async (lifetime, siteId: number, category?: LogCategory) =>
    (await getLogging(siteId, category, lifetime)).sort((a, b) => timeOf(b) - timeOf(a)),
);

export const timeOf = ({ timestamp }: LogEntry): number => new Date(timestamp).getTime();

/** Without a time it is about now, on the service's clock. */
export const addNote = (siteId: number, description: string, timestamp?: string) =>
  versionedClient.post(note(siteId), { description, timestamp });

export const deleteNote = (siteId: number, activityId: LogEntry['timestamp']) =>
  versionedClient.delete(note(siteId, activityId));
