import type { NewChannel } from '@/requests/alerts/alertRecords';
import { type Connection, type CredentialField, isChoice, type TicketSystem } from './ticketSystem';

/** What a form edits: texts, switches and choices. A stored secret is an empty text. */
export function toForm({ fields, rules = [] }: TicketSystem, stored?: Connection): Connection {
  const { status: _status, ...members } = stored ?? {};
  for (const { name, isSecret } of fields) {
    members[name] = isSecret ? '' : String(members[name] ?? '');
  }
  for (const rule of rules) {
    if (isChoice(rule)) continue;
    members[rule.name] = Boolean(members[rule.name] ?? (stored && rule.isOnWhenUnknown));
  }
  return members;
}

function typedIn(form: Connection, { name, keepsBlanks }: CredentialField): string {
  const text = String(form[name] ?? '');
  const trimmed = text.trim();
  // Blanks alone are no password: one that was hit by mistake must not replace what is stored.
  return keepsBlanks && trimmed ? text : trimmed;
}

const withTypedTexts = ({ fields }: TicketSystem, form: Connection): Connection => ({
  ...form,
  ...Object.fromEntries(fields.map((field) => [field.name, typedIn(form, field)])),
});

/** What creates a channel. It has all credentials, also one that may be empty. */
export function toNewConnection(system: TicketSystem, form: Connection): Connection {
  const connection = withTypedTexts(system, form);
  if (!system.isCreatedBare) return connection;
  return Object.fromEntries(system.fields.map(({ name }) => [name, connection[name]]));
}

/** What changes a channel: all but the secrets that nobody has typed, which stay as they are stored. */
export function toConnection(system: TicketSystem, form: Connection): Connection {
  const connection = withTypedTexts(system, form);
  for (const { name, isSecret } of system.fields) {
    if (isSecret && !connection[name]) delete connection[name];
  }
  return connection;
}

export const toChannel = (system: TicketSystem, connection: Connection): NewChannel => ({
  type: 'TICKETING_SYSTEM',
  description: String(connection[system.describedBy] ?? ''),
  endpoint: system.id,
  connection,
});

/** Another account may offer other things, so what tickets need of it is chosen anew. */
export const hasNewCredentials = (
  { fields }: TicketSystem,
  opened: Connection,
  form: Connection,
): boolean => fields.some((field) => typedIn(opened, field) !== typedIn(form, field));

/** What holds for any account there. */
export const withoutChosenAnew = (
  { chosenAnew = [] }: TicketSystem,
  form: Connection,
): Connection =>
  Object.fromEntries(Object.entries(form).filter(([name]) => !chosenAnew.includes(name)));

/** For a ticket system that wants them again with what is chosen next. */
export const secretsToRepeat = (
  { fields, wantsSecretsAgain }: TicketSystem,
  form: Connection,
): Connection =>
  Object.fromEntries(
    fields
      .filter((field) => wantsSecretsAgain && field.isSecret && typedIn(form, field))
      .map((field) => [field.name, typedIn(form, field)]),
  );

/** The form once it is sent: what was typed as a secret is gone, and what new credentials undo. */
export const sentForm = (system: TicketSystem, opened: Connection, form: Connection): Connection =>
  toForm(system, hasNewCredentials(system, opened, form) ? withoutChosenAnew(system, form) : form);
