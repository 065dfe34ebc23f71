import { changedFields } from '@/kit/form/changedFields';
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

/** What the service is told: all but the secrets that nobody has typed. */
function toConnection({ fields }: TicketSystem, form: Connection): Connection {
  const connection = { ...form };
  for (const { name, isSecret } of fields) {
    const text = String(form[name] ?? '').trim();
    if (isSecret && !text) delete connection[name];
    else connection[name] = text;
  }
  return connection;
}

/** What creates a channel. */
export function toNewConnection(system: TicketSystem, form: Connection): Connection {
  const connection = toConnection(system, form);
  if (!system.isCreatedBare) return connection;
  return Object.fromEntries(system.fields.map(({ name }) => [name, connection[name]]));
}

export const toChannel = (system: TicketSystem, connection: Connection): NewChannel => ({
  type: 'TICKETING_SYSTEM',
  description: String(connection[system.describedBy] ?? ''),
  endpoint: system.id,
  connection,
});

/** Another account may offer other things, so what was chosen for the former one no longer holds. */
export const hasNewCredentials = (
  { fields }: TicketSystem,
  opened: Connection,
  form: Connection,
): boolean => fields.some(({ name }) => String(opened[name]).trim() !== String(form[name]).trim());

/** Credentials and switches, which hold for any account there. */
export function withoutChoices({ fields, rules = [] }: TicketSystem, form: Connection): Connection {
  const switches = rules.flatMap((rule) => (isChoice(rule) ? [] : [rule]));
  const kept = [...fields, ...switches].map(({ name }) => name);
  return Object.fromEntries(Object.entries(form).filter(([name]) => kept.includes(name)));
}

/** The form once it is sent: what was typed as a secret is gone, and what new credentials undo. */
export const sentForm = (system: TicketSystem, opened: Connection, form: Connection): Connection =>
  toForm(system, hasNewCredentials(system, opened, form) ? withoutChoices(system, form) : form);

/**
 * Lays what somebody has changed over the connection as it is by now, so that a colleague's choices
 * stay.
 */
export function changedConnection(
  system: TicketSystem,
  opened: Connection,
  form: Connection,
  stored: Connection,
): Connection {
  const next = { ...toForm(system, stored), ...changedFields(opened, form) };
  const isRenewed = hasNewCredentials(system, opened, form);
  return toConnection(system, isRenewed ? withoutChoices(system, next) : next);
}
