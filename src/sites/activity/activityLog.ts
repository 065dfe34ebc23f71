/*
 * Reads the plain activity log of a site and keeps the remembered list in step with notes that are
 * added or deleted. The two handlers only talk to the service, while activityLog wraps them and
 * changes the remembered answer after the service has agreed. activitiesOf reads that same answer
 * without asking for it, so what it gives depends on an earlier reading.
 */
import { createdName } from '@/api/created';
import { question } from '@/api/question';
import { answeredBy, changeAnswer, knownAnswer } from '@/api/sessionAnswers';
import { formatInTimezone } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { siteResource } from '@/requests/sites/siteResource';
import { addNote, deleteNote } from './activityRequests';

/** Something that happened on a site, told without the names of its devices. */
export interface Activity {
  id: number;
  timestamp: number | string;
  /** Such as "note". */
  activity_type: string;
  content: {
    description?: string;
    /** When alerts that somebody has paused are on again, in seconds since 1970. */
    wake_up_timestamp?: number;
  };
  owner: string;
  agent_id: number;
  /** 0 for none. */
  device_id: number;
}

const log = siteResource('/activity-log');

export const agentActivityLogHandler = {
  getActivities: (agent_id: number, category?: string, next?: string, lifetime?: AbortSignal) =>
    log.query<Activity[]>({ agent_id, category, next }, undefined, lifetime),
};

export const agentActivityLogNoteHandler = {
  // The id of the new note comes from the headers of the answer and wins over one in its body.
  // Without a name in the headers the body is passed on as it is.
  async createActivityNote(
    siteId: number,
    timestamp: string,
    description: string,
  ): Promise<{ id?: number }> {
    const { data, headers } = await addNote(siteId, description, timestamp);
    const name = createdName(headers);
    return { ...(data as object), ...(name && { id: Number.parseInt(name, 10) }) };
  },
  deleteActivityNote: deleteNote,
};

const activities = question('activities', (lifetime, siteId: number) =>
  agentActivityLogHandler.getActivities(siteId, undefined, undefined, lifetime),
);

/**
 * Empty until the site has been read, which looks the same as a site without activities.
 */
export const activitiesOf = (siteId: number): Activity[] => knownAnswer(activities(siteId)) ?? [];

/** Notes show in the list that was read last, without reading it again. */
export const activityLog = {
  // Whatever category or continuation is asked for, the answer belongs to the one question of this
  // site, where activitiesOf looks for it.
  getActivities: (siteId: number, category?: string, next?: string): Promise<Activity[]> =>
    answeredBy(activities(siteId), () =>
      agentActivityLogHandler.getActivities(siteId, category, next),
    ),

  async createActivityNote(siteId: number, timestamp: string, description: string) {
    // The service comes first: if it refuses, the error goes to the caller and the remembered list
    // stays as it was.
    const answer = await agentActivityLogNoteHandler.createActivityNote(
      siteId,
      timestamp,
      description,
    );
    const note: Activity = {
      id: answer.id ?? 0,
      timestamp: formatInTimezone(timestamp, undefined, 'YYYY-MM-DDTHH:mm:ssZ'),
      activity_type: 'note',
      content: { description },
      owner: inject('userService').getUserName() ?? '',
      agent_id: siteId,
      device_id: 0,
    };
    // Compared in milliseconds, because the entries may carry numbers or texts with different
    // offsets.
    const at = new Date(timestamp).getTime();
    changeAnswer(activities(siteId), (known) => {
      // Relies on the list being ordered from the latest to the oldest. With entries of 12:00 and
      // 10:00, a note of 11:00 finds index 1 and goes between them. One that is older than all
      // finds -1 and goes to the end, and one of equal time goes after its equals.
      const older = known.findIndex((one) => new Date(one.timestamp).getTime() < at);
      return known.toSpliced(older < 0 ? known.length : older, 0, note);
    });
    return answer;
  },

  async deleteActivityNote(siteId: number, noteId: number): Promise<void> {
    await agentActivityLogNoteHandler.deleteActivityNote(siteId, noteId);
    changeAnswer(activities(siteId), (known) => known.filter(({ id }) => id !== noteId));
  },
};
