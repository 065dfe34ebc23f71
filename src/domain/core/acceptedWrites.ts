declare const askedMark: unique symbol;

/** Which writes had been accepted when something was asked. Only `beforeAsking` gives one. */
export type Asked = number & { readonly [askedMark]: true };

export type Subject =
  | 'channels'
  | 'personal alerts'
  | 'shared alerts'
  | 'monitoring profiles'
  | 'scripts on devices'
  | `alert profiles of site ${number}`
  | `alerts of site ${number}`
  | `delay limits of device ${number}`
  | `site ${number}`
  | `organization ${number}`
  | `settings of site ${number}`
  | `links of site ${number}`
  | `guests of site ${number}`
  | `SNMP sensors of device ${number}`
  | `TCP services of device ${number}`
  | `device ${number}`;

let accepted = 0;
/** The latest write to each subject, and to each of its fields. */
const latest = new Map<string, number>();

/**
 * Goes before every question about sites, devices or shared alerts: what the service accepts while the answer is on
 * its way is not undone by it.
 */
export const beforeAsking = (): Asked => accepted as Asked;

export function noteWrite(subject: Subject, fields: readonly string[] = []): void {
  accepted++;
  latest.set(subject, accepted);
  for (const field of fields) latest.set(`${subject}: ${field}`, accepted);
}

/** Without a field: whether anything about it was written. */
export function isWrittenSince(asked: Asked, subject: Subject, field?: string): boolean {
  if (asked === accepted) return false;
  return (latest.get(field ? `${subject}: ${field}` : subject) ?? 0) > asked;
}

/** Whether this was ever written, whoever asked when. */
export const wasWritten = (subject: Subject, field: string): boolean =>
  latest.has(`${subject}: ${field}`);

/** For what is read whole: asks again when something about it was written meanwhile. */
export async function askForLatest<Answer>(
  subject: Subject,
  ask: () => Promise<Answer>,
): Promise<Answer> {
  const asked = beforeAsking();
  const answer = await ask();
  return isWrittenSince(asked, subject) ? askForLatest(subject, ask) : answer;
}

/** What an answer still has to say beside the fields that were written since it was asked for. */
export function withoutWritten<Fields extends object>(
  fields: Fields,
  asked: Asked,
  subject: Subject,
): Fields {
  if (!isWrittenSince(asked, subject)) return fields;
  const open = Object.entries(fields).filter(([name]) => !isWrittenSince(asked, subject, name));
  return Object.fromEntries(open) as Fields;
}
