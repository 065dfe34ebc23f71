import type { EventProfile } from '@/domain/alerts/EventProfile';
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
    await connectChannels(profileOf(id), form.channelIds);
  } else {
    const profile = profileOf(profileId);
    await profile.update(toEventProfile(form));
    await connectChannels(profile, form.channelIds);
  }
}

/** A colleague may have deleted it while it was edited. */
function profileOf(id: number): EventProfile {
  const profile = inject('userService').getUser().getEventProfile(id);
  if (!profile) throw new Error(`The shared alert ${id} is gone`);
  return profile;
}

/** Sends only what differs from what is connected by now; a channel that no longer exists is taken off. */
async function connectChannels(profile: EventProfile, chosenIds: readonly number[]): Promise<void> {
  const channels = await inject('userService').getUser().fetchCommunicationChannels();
  const chosen = channels.filter(({ id }) => chosenIds.includes(id)).map(({ id }) => id);
  const connected = profile.channelIds;
  const removed = connected.filter((id) => !chosen.includes(id));
  const added = chosen.filter((id) => !connected.includes(id));
  const answers = await Promise.allSettled([
    ...removed.map((id) => profile.removeCommunicationChannel({ id })),
    ...added.map((id) => profile.addCommunicationChannel({ id })),
  ]);
  const refused = answers.find(({ status }) => status === 'rejected');
  if (refused?.status === 'rejected') throw refused.reason;
}
