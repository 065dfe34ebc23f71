/*
 * Draws the row of one ticket system among the contact channels: a connect button without a
 * channel, otherwise a hint with buttons to change and remove it. The same open function serves
 * the button and the automatic opening. The latter is tried after mounting and again after each
 * successful change to the alerts settings state, and goes ahead only if the shared alert service
 * asks for this system.
 */
import { useEffect, useEffectEvent } from 'react';
import { TICKETING_SYSTEM_LABELS } from '@/alerts/channels/contactChannelTypes';
import type { TicketSystemRowProps } from '@/alerts/channels/ticketSystemRow';
import { useOnStateChangeSuccess } from '@/components/useOnStateChangeSuccess';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { Label } from '@/kit/Label';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { openTicketSystem } from './connectSystem';
import { isUnfinished } from './isUnfinished';
import { removeTicketSystem } from './removeTicketSystem';
import { translate } from './ticketing.texts';
import { choicesOf, type TicketSystem } from './ticketSystem';
import { ticketSystems } from './ticketSystems';

/** A ticket system among the contact channels. It opens by itself for whoever was sent to it. */
export function TicketSystemLine({ system: id, channel }: TicketSystemRowProps) {
  const system = ticketSystems[id];
  const manager = usePopupManager();
  const name = TICKETING_SYSTEM_LABELS[id];
  // Passes on the channel, which is undefined before the first connection.
  const open = () => void openTicketSystem(manager, system, channel);

  // As an effect event it sees the latest channel and system without being a dependency, so the
  // effect below can run just once per mount.
  const openIfAskedFor = useEffectEvent(() => {
    if (inject('sharedAlertService').shouldDisplayConfigurationForChannel(id)) open();
  });
  useEffect(() => {
    // The screen around it has to stand, or it closes what opens here.
    const opening = setTimeout(openIfAskedFor);
    // A row that goes away before the timeout must not open anything any more.
    return () => clearTimeout(opening);
  }, []);
  // Covers whoever is sent here while the row is already mounted, when the effect above doesn't
  // run again.
  useOnStateChangeSuccess('app.alerts_settings', openIfAskedFor);

  if (!channel) {
    return (
      <CardRow name={name}>
        <Button
          type="navigation"
          variant="positive"
          aria-label={translate('TICKETING.CONNECT_TO', { name })}
          onClick={open}
        >
          {translate('TICKETING.CONNECT')}
        </Button>
      </CardRow>
    );
  }
  // A set-up that was begun but not finished gets a notice instead of the hint, and its button
  // says to go on rather than to change.
  const isBegun = isUnfinished(channel);
  return (
    <CardRow
      name={name}
      hint={
        isBegun ? (
          <Label color="notice">{translate('TICKETING.UNFINISHED')}</Label>
        ) : (
          hintOf(system, channel)
        )
      }
    >
      <Button
        type="navigation"
        variant="positive"
        aria-label={translate(isBegun ? 'TICKETING.GO_ON_WITH' : 'TICKETING.CHANGE_OF', { name })}
        onClick={open}
      >
        {translate(isBegun ? 'TICKETING.GO_ON' : 'TICKETING.CHANGE')}
      </Button>
      <Button
        type="navigation"
        aria-label={translate('TICKETING.REMOVE_ONE', { name })}
        onClick={() => void removeTicketSystem(system, channel)}
      >
        <SvgIcon iconName="delete" />
      </Button>
    </CardRow>
  );
}

/** “Board “Networks”, closes its tickets” */
function hintOf(system: TicketSystem, { description, connection = {} }: CommunicationChannel) {
  // Only the first choice of a system makes it into the hint; a system may have none at all.
  const [first] = choicesOf(system);
  // Of several chosen options the first one stands for all.
  const [chosen] = first?.chosen(connection) ?? [];
  // Without a chosen option the channel's description takes the first place. Parts that are empty
  // or false are dropped before joining, so a lone part gets no comma.
  return [
    first && chosen
      ? translate('TICKETING.CHOSEN', { what: translate(first.label), name: chosen.label })
      : description,
    connection.close_ticket_automatically && translate('TICKETING.CLOSES_TICKETS'),
  ]
    .filter(Boolean)
    .join(', ');
}
