import { sessionLifetime } from '@/platform/lifetime';

/** What somebody has typed, and what was stored when they began. */
interface Draft<Fields> {
  typed: Fields;
  typedOver: Fields;
}

type Drafts = Map<string, Draft<object>>;

/** What people have typed and not saved yet, by the name of the form; nobody else's after the sign-out. */
const drafts = new WeakMap<AbortSignal, Drafts>();

function ofSession(): Drafts {
  const { signal } = sessionLifetime;
  const known = drafts.get(signal) ?? new Map<string, Draft<object>>();
  drafts.set(signal, known);
  return known;
}

/** The place of one form's draft. A form that is still in sight after the sign-out keeps nothing for the next person. */
export function draftOf<Fields extends object>(form: string) {
  const own = ofSession();
  return {
    read: () => own.get(form) as Draft<Fields> | undefined,
    /** Without a draft the former one is taken away. */
    keep(draft: Draft<Fields> | undefined): void {
      if (draft) own.set(form, draft);
      else own.delete(form);
      // Other screens keep a draft, a reload does not. Browsers go back faster to a page that doesn't listen.
      if (hasDrafts()) addEventListener('beforeunload', askFirst);
      else removeEventListener('beforeunload', askFirst);
    },
  };
}

export const hasDrafts = (): boolean => ofSession().size > 0;

/** Somebody has agreed to lose them. */
export const giveUpDrafts = (): void => ofSession().clear();

function askFirst(event: BeforeUnloadEvent): void {
  if (hasDrafts()) event.preventDefault();
}
