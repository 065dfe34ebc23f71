/*
 * Words the removal of a ticket system for the shared deleteChannel, and passes its boolean on
 * unchanged.
 */
import { deleteChannel } from '@/alerts/channels/deleteChannel';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './ticketing.texts';
import type { TicketSystem } from './ticketSystem';

/**
 * The title uses the translated label, the closing message `removedAs`. ConnectWise thus reads
 * "Connectwise PSA" there, while Zendesk, which sets none, falls back to its name.
 */
export const removeTicketSystem = (
  { label, name, removedAs = name }: TicketSystem,
  channel: CommunicationChannel,
): Promise<boolean> =>
  deleteChannel(channel, {
    title: translate(
      'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.TITLE_TICKETING_SYSTEM',
      { channel: translate(label) },
    ),
    subTitle: translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.SUBTITLE'),
    removed: translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REMOVED', {
      ticketingSystem: removedAs,
    }),
  });
