import { sessionLifetime } from '@/platform/lifetime';

/** What somebody has typed, and what was stored when they began. */
interface Draft<Fields> {
  typed: Fields;
  typedOver: Fields;
}

/** What people have typed and not saved yet, by the name of the form; nobody else's after the sign-out. */
const drafts = new WeakMap<AbortSignal, Map<string, Draft<object>>>();

function ofSession(): Map<string, Draft<object>> {
  const { signal } = sessionLifetime;
  const known = drafts.get(signal) ?? new Map<string, Draft<object>>();
  drafts.set(signal, known);
  return known;
}

export const readDraft = <Fields extends object>(form: string) =>
  ofSession().get(form) as Draft<Fields> | undefined;

/** Without a draft the former one is taken away. */
export function keepDraft(form: string, draft: Draft<object> | undefined): void {
  if (draft) ofSession().set(form, draft);
  else ofSession().delete(form);
  // Other screens keep a draft, a reload does not. Browsers go back faster to a page that doesn't listen.
  if (ofSession().size > 0) addEventListener('beforeunload', askFirst);
  else removeEventListener('beforeunload', askFirst);
}

function askFirst(event: BeforeUnloadEvent): void {
  if (ofSession().size > 0) event.preventDefault();
}
