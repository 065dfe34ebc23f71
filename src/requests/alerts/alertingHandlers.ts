import { actingUser, ownUser } from '@/api/actingUser';
import { create } from '@/api/created';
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
  actions: { create, query: { isList: true, needs: ['id', 'type', 'endpoint'] } },
});
const channel = tvxResource('user/:user_id/communication-channel/:channel_id', ofUser);
const profiles = tvxResource('user/:user_id/event-profile', {
  defaults: actingUser,
  actions: { create, query: { isList: true, needs: ['id', 'events'] } },
});
const profile = tvxResource('user/:user_id/event-profile/:profile_id', {
  defaults: actingUser,
  actions: { put: { method: 'PUT', timeout: 20_000 } },
});
const profileChannel = tvxResource(
  'user/:user_id/event-profile/:profile_id/channel/:channel_id',
  ofUser,
);
const siteBindings = tvxResource('user/:user_id/event-profile/binding/agent/:agent_id', ofUser);
const siteBinding = tvxResource(
  'user/:user_id/event-profile/:profile_id/binding/agent/:agent_id',
  ofUser,
);
const deviceBindings = tvxResource(
  'user/:user_id/event-profile/binding/agent/:agent_id/device',
  ofUser,
);
const deviceBinding = tvxResource(
  'user/:user_id/event-profile/:profile_id/binding/agent/:agent_id/device/:device_id',
  ofUser,
);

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
  getEventProfiles: () => profiles.query<EventProfileRecord[]>(),
  createEventProfile: (body: EventProfileChanges) => profiles.create<{ id: number }>({}, body),
  updateEventProfile: (profile_id: number, body: EventProfileChanges) =>
    profile.put({ profile_id }, body),
  deleteEventProfile: (profile_id: number) => profile.delete({ profile_id }),
};

export const eventProfileChannelHandler = {
  connectChannel: (profile_id: number, channel_id: number) =>
    profileChannel.post({ profile_id, channel_id }, {}),
  deleteChannel: (profile_id: number, channel_id: number) =>
    profileChannel.delete({ profile_id, channel_id }),
};

/** Which shared alerts watch a site. */
export const agentEventProfileBindingHandler = {
  setEventProfile: (profile_id: number, agent_id: number) =>
    siteBinding.post({ profile_id, agent_id }),
  removeEventProfile: (profile_id: number, agent_id: number) =>
    siteBinding.delete({ profile_id, agent_id }),
  getAllEventProfiles: (agent_id: number) =>
    siteBindings.query<{ event_profile_id: number }[]>({ agent_id }),
};

/** Which shared alerts watch the devices of a site. */
export const deviceEventProfileBindingHandler = {
  setEventProfile: (profile_id: number, agent_id: number, device_id: number) =>
    deviceBinding.post({ profile_id, agent_id, device_id }),
  removeEventProfile: (profile_id: number, agent_id: number, device_id: number) =>
    deviceBinding.delete({ profile_id, agent_id, device_id }),
  getAllEventProfiles: (agent_id: number) =>
    deviceBindings.query<{ device_id: number; event_profile_id: number }[]>({ agent_id }),
};
