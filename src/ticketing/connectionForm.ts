import type { NewChannel } from '@/requests/alerts/alertRecords';
import { type Connection, isChoice, type TicketSystem } from './ticketSystem';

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

const withTrimmedTexts = ({ fields }: TicketSystem, form: Connection): Connection => ({
  ...form,
  ...Object.fromEntries(fields.map(({ name }) => [name, String(form[name] ?? '').trim()])),
});

/** What creates a channel. It has all credentials, also one that may be empty. */
export function toNewConnection(system: TicketSystem, form: Connection): Connection {
  const connection = withTrimmedTexts(system, form);
  if (!system.isCreatedBare) return connection;
  return Object.fromEntries(system.fields.map(({ name }) => [name, connection[name]]));
}

/** What changes a channel: all but the secrets that nobody has typed, which stay as they are stored. */
export function toConnection(system: TicketSystem, form: Connection): Connection {
  const connection = withTrimmedTexts(system, form);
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
): boolean => fields.some(({ name }) => String(opened[name]).trim() !== String(form[name]).trim());

/** What holds for any account there. */
export const withoutChosenAnew = (
  { chosenAnew = [] }: TicketSystem,
  form: Connection,
): Connection =>
  Object.fromEntries(Object.entries(form).filter(([name]) => !chosenAnew.includes(name)));

/** The form once it is sent: what was typed as a secret is gone, and what new credentials undo. */
export const sentForm = (system: TicketSystem, opened: Connection, form: Connection): Connection =>
  toForm(system, hasNewCredentials(system, opened, form) ? withoutChosenAnew(system, form) : form);
