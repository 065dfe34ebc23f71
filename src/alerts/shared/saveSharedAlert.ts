import { isSilence } from '@/api/failure';
import { ChangedMeanwhile, DeletedMeanwhile } from '@/api/meanwhile';
import { tellRefusal } from '@/api/write';
import type { EventProfile } from '@/domain/alerts/EventProfile';
import { inject } from '@/platform/injector';
import { joinLists } from '@/platform/joinLists';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { nameOfTold } from '../channels/whoIsTold';
import { joinForm, type SharedAlertForm, toEventProfile } from './sharedAlertForm';
import { translate } from './sharedAlerts.texts';

/** What the service had of the edited alert when this form has read or saved it last. */
export interface SavedAlert {
  /** Missing for a new alert. */
  profileId: number | undefined;
  form: SharedAlertForm;
  /** All that there were when the form opened: those that a colleague deletes since are told by name. */
  channels: readonly CommunicationChannel[];
  /** May be stored in place of that: no answer came to it. */
  unsure?: SharedAlertForm;
}

/**
 * Saves an alert, then who is told. Only what was changed in the form is: colleagues may edit it too.
 * `keep` hears how far it came: the next attempt goes on from there instead of making a second alert.
 */
export async function saveSharedAlert(
  saved: SavedAlert,
  edited: SharedAlertForm,
  keep: (saved: SavedAlert) => void,
  /** Stops a new name that would undo a colleague's. */
  compareName: (stored: string) => void,
): Promise<void> {
  const form = { ...edited, channelIds: await leaveOutDeleted(saved.channels, edited.channelIds) };
  const profile = await saveProfile(saved, form, compareName).catch((error) => {
    if (isSilence(error)) keep({ ...saved, unsure: form });
    throw error;
  });
  const ownIds = [...saved.form.channelIds, ...form.channelIds];
  try {
    await connectChannels(profile, saved.form.channelIds, form.channelIds);
  } finally {
    const channelIds = profile.channelIds.filter((id) => ownIds.includes(id));
    const { channels } = saved;
    keep({ profileId: profile.id, form: { ...form, channelIds }, channels });
  }
}

/** A channel that a colleague has deleted meanwhile is taken off, by name. An alert needs one that is left. */
async function leaveOutDeleted(
  opened: readonly CommunicationChannel[],
  chosen: readonly number[],
): Promise<readonly number[]> {
  const user = inject('userService').getUser();
  const known = new Map(
    [...opened, ...(user.communicationChannels ?? [])].map((channel) => [channel.id, channel]),
  );
  const channels = await user.fetchCommunicationChannels(true);
  const isThere = (id: number) => channels.some((channel) => channel.id === id);
  for (const id of chosen) {
    const channel = known.get(id);
    if (!channel || isThere(id)) continue;
    tellRefusal(
      translate('SHARED_ALERTS.CHANNEL_GONE', { name: nameOfTold(channel) }),
      translate('SHARED_ALERTS.CHANNEL_TAKEN_OFF'),
    );
  }
  const left = chosen.filter(isThere);
  if (left.length === 0) {
    throw new ChangedMeanwhile('All channels were deleted', 'SHARED_ALERTS.NO_CHANNEL');
  }
  return left;
}

async function saveProfile(
  { profileId, form: opened, unsure = opened }: SavedAlert,
  form: SharedAlertForm,
  compareName: (stored: string) => void,
): Promise<EventProfile> {
  if (profileId === undefined) {
    const { id } = await inject('userService').getUser().addEventProfile(toEventProfile(form));
    return profileOf(id);
  }
  const profile = profileOf(profileId);
  await profile.update((now) => {
    if (form.name !== opened.name || form.name !== unsure.name) compareName(now.name);
    // Who goes back from what may be stored has changed something, too.
    return joinForm(joinForm(now, opened, form), unsure, form);
  });
  return profile;
}

function profileOf(id: number): EventProfile {
  const profile = inject('userService').getUser().getEventProfile(id);
  if (!profile) throw new DeletedMeanwhile(`There is no shared alert ${id} any more`);
  return profile;
}

/** Sends only what differs from what is connected by now. */
async function connectChannels(
  profile: EventProfile,
  opened: readonly number[],
  chosen: readonly number[],
): Promise<void> {
  const connected = profile.channelIds;
  const wanted = joinLists(connected, opened, chosen);
  const answers = await Promise.allSettled([
    ...connected
      .filter((id) => !wanted.includes(id))
      .map((id) => profile.removeCommunicationChannel({ id })),
    ...wanted
      .filter((id) => !connected.includes(id))
      .map((id) => profile.addCommunicationChannel({ id })),
  ]);
  const refused = answers.find(({ status }) => status === 'rejected');
  if (refused?.status === 'rejected') throw refused.reason;
}
