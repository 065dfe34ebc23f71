/*
 * Shows one yes-or-no rule of a ticket system as a tick field and hands a change up as a single
 * member.
 */
import { TickField } from '@/kit/form/TickField';
import { inject } from '@/platform/injector';
import { translate } from './ticketing.texts';
import type { Connection, TicketSwitch } from './ticketSystem';

interface SwitchLineProps {
  of: TicketSwitch;
  connection: Connection;
  onChange: (members: Connection) => void;
}

export function SwitchLine({ of, connection, onChange }: SwitchLineProps) {
  // Depends on the signed-in user; only an explicit false hides the switch.
  if (of.isOffered?.(inject('userService').getUser()) === false) return null;
  // Only a real true is on; a missing member counts as off.
  return (
    <TickField
      label={translate(of.label)}
      value={connection[of.name] === true}
      onChange={(isOn) => onChange({ [of.name]: isOn })}
    />
  );
}
