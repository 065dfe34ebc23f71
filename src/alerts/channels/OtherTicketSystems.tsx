import { Suspense, useId, useState } from 'react';
import { Button } from '@/kit/Button';
import { CardHeading } from '@/kit/cards/TitledCard';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './channels.texts';
import type { TicketingSystem } from './contactChannelTypes';
import { TicketSystemRow } from './ticketSystemRow';

/** Those that aren't set up, folded into one line unless somebody was sent here for one of them. */
export function OtherTicketSystems({ systems }: { systems: TicketingSystem[] }) {
  const [isOpen, setOpen] = useState(() => {
    const { displayConfigurationForChannel } = inject('sharedAlertService').data;
    return systems.some((system) => system === displayConfigurationForChannel);
  });
  const listId = useId();
  const title = translate('CHANNELS.OTHER_TICKET_SYSTEMS');
  return (
    <section className="tvx-channel-group tvx-other-ticket-systems" aria-label={title}>
      <CardHeading
        Heading="h3"
        mark={<SvgIcon iconName="ticketing-system" size={2} />}
        title={title}
        count={systems.length}
        actions={
          <Button
            type="navigation"
            variant="positive"
            aria-expanded={isOpen}
            aria-controls={isOpen ? listId : undefined}
            rightIcon={<SvgIcon iconName="arrow-down" size={1} />}
            onClick={() => setOpen(!isOpen)}
          >
            {translate(isOpen ? 'CHANNELS.HIDE_TICKET_SYSTEMS' : 'CHANNELS.SHOW_TICKET_SYSTEMS')}
          </Button>
        }
      />
      {isOpen && (
        <ul id={listId}>
          <Suspense fallback={<Spinner />}>
            {systems.map((system) => (
              <TicketSystemRow key={system} system={system} />
            ))}
          </Suspense>
        </ul>
      )}
    </section>
  );
}
