/*
 * Draws one kind of contact channel as a section: a heading with the count, a button to add one,
 * and a row for each channel. It keeps no state: adding is handed to the parent through `onAdd`,
 * while a row starts the deletion of its channel itself. Ticket systems differ, as they get
 * neither an add nor a delete button here.
 */
import { Suspense } from 'react';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { CardHeading } from '@/kit/cards/TitledCard';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { nameOfChannel, shownEndpoint } from './contactChannel';
import {
  type AddedChannelType,
  CONTACT_CHANNELS_TYPES,
  type ContactChannelType,
  type TicketingSystem,
} from './contactChannelTypes';
import { deleteChannel } from './deleteChannel';
import { hasTicketSystemRow, TicketSystemRow } from './ticketSystemRow';

interface ChannelGroupProps {
  type: ContactChannelType;
  /**
   * Left out for a kind that isn't set up: the heading then stands alone, without a list and
   * without a 0 as its count.
   */
  channels?: CommunicationChannel[];
  /**
   * Takes an `AddedChannelType`, which the check against 'TICKETING_SYSTEM' around the button
   * narrows `type` to.
   */
  onAdd: (type: AddedChannelType) => void;
}

/** One kind of channels, with the way to add another. Ticket systems have lines of their own. */
export function ChannelGroup({ type, channels = [], onAdd }: ChannelGroupProps) {
  // For a ticket system the channel's `endpoint` holds which system it is, hence the cast below.
  // Where `hasTicketSystemRow()` is false, its channels fall back to the plain row.
  const { icon, label, addLabel } = CONTACT_CHANNELS_TYPES[type];
  return (
    <section className="tvx-channel-group" aria-label={label}>
      <CardHeading
        Heading="h3"
        mark={<SvgIcon iconName={icon} size={2} />}
        title={label}
        count={channels.length || undefined}
        actions={
          type !== 'TICKETING_SYSTEM' && (
            <Button
              type="navigation"
              variant="positive"
              leftIcon={<SvgIcon iconName="plus" size={1} />}
              onClick={() => onAdd(type)}
            >
              {addLabel}
            </Button>
          )
        }
      />
      {channels.length > 0 && (
        <ul>
          <Suspense fallback={<Spinner />}>
            {channels.map((channel) =>
              type === 'TICKETING_SYSTEM' && hasTicketSystemRow() ? (
                <TicketSystemRow
                  key={channel.id}
                  system={channel.endpoint as TicketingSystem}
                  channel={channel}
                />
              ) : (
                <ChannelRow
                  key={channel.id}
                  channel={channel}
                  canDelete={type !== 'TICKETING_SYSTEM'}
                />
              ),
            )}
          </Suspense>
        </ul>
      )}
    </section>
  );
}

/**
 * Without `canDelete` the row only shows the channel, as for ticket systems.
 */
function ChannelRow({ channel, canDelete }: { channel: CommunicationChannel; canDelete: boolean }) {
  const name = nameOfChannel(channel);
  const endpoint = shownEndpoint(channel);
  return (
    <CardRow name={name} hint={name !== endpoint && endpoint}>
      {canDelete && (
        <Button
          type="navigation"
          aria-label={translate('ALERTS_SETTINGS.CONTACT_CHANNELS.DELETE', { name })}
          onClick={() => void deleteChannel(channel)}
        >
          <SvgIcon iconName="delete" />
        </Button>
      )}
    </CardRow>
  );
}
