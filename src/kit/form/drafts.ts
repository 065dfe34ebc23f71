import { sessionLifetime } from '@/platform/lifetime';

/** What people have typed and not saved yet, by the name of the form; nobody else's after the sign-out. */
const drafts = new WeakMap<AbortSignal, Map<string, object>>();

function ofSession(): Map<string, object> {
  const { signal } = sessionLifetime;
  const known = drafts.get(signal) ?? new Map<string, object>();
  drafts.set(signal, known);
  return known;
}

export const readDraft = (form: string): object | undefined => ofSession().get(form);

/** Keeps what differs from the saved values; an empty record takes the draft away. */
export function keepDraft(form: string, changes: object): void {
  if (Object.keys(changes).length > 0) ofSession().set(form, changes);
  else ofSession().delete(form);
}
