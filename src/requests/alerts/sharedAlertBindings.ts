/*
 * Links shared alerts to channels, to sites and to the devices of a site through calls below the
 * user's address. Each method picks one of the resources and hands over the ids for its path;
 * nothing is kept here, and what the call gives goes back to the caller unchanged.
 */
import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';

/**
 * No method here passes a `user_id`, so all five addresses rely on these defaults for it.
 */
const ofUser = { defaults: actingUser };
const profileChannel = tvxResource(
  'user/:user_id/event-profile/:profile_id/channel/:channel_id',
  ofUser,
);
/**
 * Without a `:profile_id` it asks about a site across its alerts; the singular resource below
 * names one alert.
 */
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

/** Whom a shared alert tells. */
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
  // One answer covers the whole site, so each row also names its device; whoever wants a single
  // device has to pick out its rows.
  getAllEventProfiles: (agent_id: number) =>
    deviceBindings.query<{ device_id: number; event_profile_id: number }[]>({ agent_id }),
};
