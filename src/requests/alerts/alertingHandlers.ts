/*
 * Reads and changes the alert level, the contact channels and the shared alerts of a user.
 * Channels and alerts each have one resource for the collection, which lists and creates, and one
 * for a single record, which updates and deletes. They belong to the acting user, while the alert
 * level belongs to the person who signed in. Lists are checked as they arrive, and shared alerts
 * pass a second check before anyone gets them.
 */
import { actingUser, ownUser } from '@/api/actingUser';
import { create } from '@/api/created';
import { soundRecords } from '@/api/soundRecords';
import { tvxResource } from '@/api/tvxResource';
import type {
  CommunicationChannel,
  EventProfileChanges,
  EventProfileRecord,
  NewChannel,
} from './alertRecords';

const ofUser = { defaults: actingUser };
const alertLevel = tvxResource('user/:user_id/alert/level', {
  defaults: ownUser,
  actions: { put: { method: 'PUT', timeout: 20_000 } },
});
const channels = tvxResource('user/:user_id/communication-channel', {
  defaults: actingUser,
  actions: {
    create,
    query: {
      isList: true,
      needs: ['id', 'type', 'endpoint'],
      kinds: { type: 'text', endpoint: 'text', description: 'text', connection: 'record' },
    },
  },
});
const channel = tvxResource('user/:user_id/communication-channel/:channel_id', ofUser);
/**
 * Only `id` is needed at this stage, because `events` may still be null and is settled in
 * `getEventProfiles`.
 */
const profiles = tvxResource('user/:user_id/event-profile', {
  defaults: actingUser,
  actions: {
    create,
    query: {
      isList: true,
      needs: ['id'],
      kinds: { name: 'text', tag: 'text', events: 'texts', channels: 'list' },
    },
  },
});
/**
 * The record as it arrives, where `events` may be null or absent, unlike in the type that callers
 * get.
 */
type StoredProfile = Omit<EventProfileRecord, 'events'> & { events?: string[] | null };
const profile = tvxResource('user/:user_id/event-profile/:profile_id', {
  defaults: actingUser,
  actions: { put: { method: 'PUT', timeout: 20_000 } },
});

export const userAlertLevelHandler = {
  setAlertLevel: (level: 'ALL' | 'NONE') => alertLevel.put({}, { level }),
};

export const communicationChannelHandler = {
  getCommunicationChannelList: () => channels.query<CommunicationChannel[]>(),
  createCommunicationChannel: (body: NewChannel) => channels.create<{ id: number }>({}, body),
  updateCommunicationChannel: (channel_id: number, body: NewChannel) =>
    channel.put<Partial<CommunicationChannel>>({ channel_id }, body),
  deleteCommunicationChannel: (channel_id: number) => channel.delete<object>({ channel_id }),
};

export const eventProfileHandler = {
  async getEventProfiles(): Promise<EventProfileRecord[]> {
    const records = await profiles.query<StoredProfile[]>();
    // Null means no events, so `{ id: 3, events: null }` becomes `{ id: 3, events: [] }`. This
    // must come before the check below, which asks for `events`. An absent field is not filled in.
    const told = records.map((record) =>
      record.events === null ? { ...record, events: [] } : record,
    );
    // One whose events can't be read stays out: the next change would store it without them.
    return soundRecords(told, 'The list of shared alerts', ['events']) as EventProfileRecord[];
  },
  createEventProfile: (body: EventProfileChanges) => profiles.create<{ id: number }>({}, body),
  // The body carries every field of `EventProfileChanges`, so a caller that changes only the name
  // must pass the current events along.
  updateEventProfile: (profile_id: number, body: EventProfileChanges) =>
    profile.put({ profile_id }, body),
  deleteEventProfile: (profile_id: number) => profile.delete({ profile_id }),
};
