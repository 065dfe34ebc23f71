/*
 * Draws one input per credential of a ticket system, in the order the system lists them. It keeps
 * nothing itself: each keystroke goes up as a single member, and the value comes back through the
 * connection.
 */
import { Field } from '@/kit/form/Field';
import { PasswordInput } from '@/kit/form/PasswordInput';
import { Input } from '@/kit/Input';
import { storedNow } from './storedNow';
import { translate } from './ticketing.texts';
import type { Connection, TicketSystem } from './ticketSystem';

interface CredentialFieldsProps {
  system: TicketSystem;
  connection: Connection;
  onChange: (members: Connection) => void;
  /** Secrets are stored already; left empty, they stay. */
  isStored: boolean;
  /** What the ticket system has refused, by field. */
  refusals: Record<string, string>;
  /** What a colleague has stored since. */
  theirs?: Connection;
}

export function CredentialFields({
  system,
  connection,
  onChange,
  isStored,
  refusals,
  theirs = {},
}: CredentialFieldsProps) {
  return system.fields.map(({ name, label, isSecret, isOptional, isAddress, problem }, index) => {
    const value = String(connection[name] ?? '');
    // Only the check ignores spaces around the value; what goes up is what was typed. An empty
    // field is no problem here, being required is told apart.
    const wrong = value.trim() ? problem?.(value.trim()) : undefined;
    // A stored secret isn't required again, and a hint says so while its field is empty.
    const keeps = isStored && isSecret;
    // A refusal by the ticket system goes before a colleague's change. The latter is looked up by
    // the presence of the name, so a value emptied by a colleague is told too.
    return (
      <Field
        key={name}
        label={translate(label)}
        required={!isOptional && !keeps}
        problem={wrong && translate(wrong)}
        refusal={refusals[name] ?? (name in theirs && storedNow(theirs[name], value))}
        hint={keeps && !value ? translate('TICKETING.SECRET_STORED') : undefined}
        value={value}
        onChange={(typed) => onChange({ [name]: typed })}
      >
        {(control) =>
          isSecret ? (
            <PasswordInput isStored={keeps} {...control} />
          ) : (
            <Input
              autoFocus={index === 0}
              autoComplete="off"
              inputMode={isAddress ? 'url' : undefined}
              {...control}
            />
          )
        }
      </Field>
    );
  });
}
