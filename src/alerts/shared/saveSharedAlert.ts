import type { EventProfile } from '@/entities/EventProfile';
import { inject } from '@/platform/injector';
import { type SharedAlertForm, toEventProfile } from './sharedAlertForm';

/**
 * Saves an alert, then who is told. `onCreated` hears of a new one at once: if its channels are refused,
 * the next attempt goes on with it instead of making a second one.
 */
export async function saveSharedAlert(
  profileId: number | undefined,
  form: SharedAlertForm,
  onCreated: (profileId: number) => void,
): Promise<void> {
  const user = inject('userService').getUser();
  if (profileId === undefined) {
    const { id } = await user.addEventProfile(toEventProfile(form));
    onCreated(id);
    await connectChannels(user.getEventProfile(id), form.channelIds);
  } else {
    const profile = user.getEventProfile(profileId);
    await profile?.update(toEventProfile(form));
    await connectChannels(profile, form.channelIds);
  }
}

/** Sends only what differs from what is connected by now. */
async function connectChannels(
  profile: EventProfile | undefined,
  chosenIds: readonly number[],
): Promise<void> {
  if (!profile) return;
  const connected = profile.channels;
  const all = inject('userService').getUser().communicationChannels ?? [];
  const removed = connected.filter(({ id }) => !chosenIds.includes(id));
  const added = all.filter(
    (channel) => chosenIds.includes(channel.id) && !connected.includes(channel),
  );
  const answers = await Promise.allSettled([
    ...removed.map((channel) => profile.removeCommunicationChannel(channel)),
    ...added.map((channel) => profile.addCommunicationChannel(channel)),
  ]);
  const refused = answers.find(({ status }) => status === 'rejected');
  if (refused?.status === 'rejected') throw refused.reason;
}
