import { logFailure } from '@/api/failure';
import { write } from '@/api/write';
import type { EventProfile } from '@/domain/alerts/EventProfile';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { contactChannels } from './channelsQuestion';
import { nameOfChannel, shownEndpoint } from './contactChannel';
import { CONTACT_CHANNELS_TYPES } from './contactChannelTypes';

/**
 * Asks first, also over an open form. Shared alerts that would then reach nobody are switched off, which
 * people are told. Resolves with whether the channel is gone.
 */
export async function deleteChannel(
  channel: CommunicationChannel,
  /** For whoever has better words than those for all kinds. */
  words: Partial<Record<'title' | 'subTitle' | 'removed', string>> = {},
): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    popupId: 'tvx-delete-contact-channel-popup',
    type: 'negative',
    iconClass: 'delete',
    forceOpening: true,
    title:
      words.title ??
      translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.TITLE', {
        channelName: CONTACT_CHANNELS_TYPES[channel.type].removeLabel,
      }),
    subTitle: [
      words.subTitle ?? whereNothingIsSent(channel),
      translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.SILENT_CONDITIONS'),
      whatIsTurnedOff(channel),
    ]
      .filter(Boolean)
      .join(' '),
    okText: translate('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;

  const { showLoader, hideLoader, showSuccess } = inject('globalLoaderService');
  showLoader(
    translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.REMOVING_ENDPOINT'),
    false,
  );
  const told = await alertsToldTo(channel.id);
  const isDeleted = await write(
    () => inject('userService').getUser().deleteCommunicationChannel(channel.id),
    { failed: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.NOT_DELETED', renews: [contactChannels] },
  );
  if (!isDeleted) {
    hideLoader();
    return false;
  }
  await switchOffUnheard(told);
  showSuccess(
    words.removed ??
      translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.ENDPOINT_REMOVED'),
  );
  return true;
}

function whereNothingIsSent(channel: CommunicationChannel): string {
  const [name, address] = [nameOfChannel(channel), shownEndpoint(channel)];
  return translate(
    'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.DO_YOU_WANT_DELETE_ENDPOINT',
    { endpoint: name === address ? address : `${name} (${address})` },
  );
}

/** Whoever deletes the last channel of an alert should know before that nobody hears of it any more. */
function whatIsTurnedOff({ id }: CommunicationChannel): string {
  const alerts = inject('userService').getUser().getEventProfiles() ?? [];
  const names = alerts
    .filter(
      ({ is_enabled, channels }) => is_enabled && channels.length === 1 && channels[0]?.id === id,
    )
    .map(({ name, description }) => name || description)
    .join(', ');
  return (
    names &&
    translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.TURNS_OFF', { names })
  );
}

/** Asked before the deletion, after which nobody knows any more which alerts had the channel. */
async function alertsToldTo(channelId: number): Promise<number[]> {
  const user = inject('userService').getUser();
  await user
    .fetchEventProfiles(true)
    .catch((error) => logFailure('The shared alerts could not be read', error));
  const alerts = user.getEventProfiles() ?? [];
  return alerts.filter(({ channelIds }) => channelIds.includes(channelId)).map(({ id }) => id);
}

/** Colleagues may have given these alerts other channels meanwhile, or taken some away. */
async function switchOffUnheard(alertIds: readonly number[]): Promise<void> {
  if (alertIds.length === 0) return;
  const user = inject('userService').getUser();
  try {
    await Promise.all([user.fetchCommunicationChannels(true), user.fetchEventProfiles(true)]);
  } catch (error) {
    // The channel is gone all the same; an alert without one reaches nobody, on or off.
    return logFailure('The shared alerts could not be read', error);
  }
  const unheard = user
    .getEventProfiles()
    ?.filter(
      ({ id, is_enabled, channels }) =>
        alertIds.includes(id) && is_enabled && channels.length === 0,
    );
  unheard?.forEach(disable);
}

async function disable(alert: EventProfile): Promise<void> {
  try {
    await alert.disable();
  } catch (error) {
    return logFailure('A shared alert without a channel stays on', error);
  }
  inject('messageBannerListService').pushMessage({
    title: translate('SHARED_ALERTS_MODULE.SHARED_ALERT_DISABLED'),
    message: translate('SHARED_ALERTS_MODULE.THE_SHARED_ALERT_IS_DISABLED', {
      name: alert.name || alert.description,
    }),
    bannerType: 'negative',
    timeout: 12_000,
  });
}
