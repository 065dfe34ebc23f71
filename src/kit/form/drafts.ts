import { sessionLifetime } from '@/platform/lifetime';

/** What a form remembers of somebody's work on it. */
interface Draft<Values> {
  /** Not saved yet. */
  typed: Partial<Values>;
  /** What was stored when they began to type over it, or has been saved from here since. */
  typedOver: Partial<Values>;
}

type Drafts = Map<string, Draft<object>>;

/** The forms that people come back to, by name; nobody else's after the sign-out. */
const drafts = new WeakMap<AbortSignal, Drafts>();

function ofSession(): Drafts {
  const { signal } = sessionLifetime;
  const known = drafts.get(signal) ?? new Map<string, Draft<object>>();
  drafts.set(signal, known);
  return known;
}

/**
 * The place of one form's draft. A form without a name remembers as long as it is open. One that is still in
 * sight after the sign-out keeps nothing for the next person.
 */
export function draftOf<Values extends object>(form: string | undefined) {
  const own: Drafts = form === undefined ? new Map() : ofSession();
  const name = form ?? '';
  const read = () => (own.get(name) ?? { typed: {}, typedOver: {} }) as Draft<Values>;
  return {
    read,
    keep(news: Partial<Draft<Values>>): void {
      own.set(name, { ...read(), ...news });
      // Other screens keep a draft, a reload does not. Browsers go back faster to a page that doesn't listen.
      if (hasDrafts()) addEventListener('beforeunload', askFirst);
      else removeEventListener('beforeunload', askFirst);
    },
  };
}

export const hasDrafts = (): boolean =>
  [...ofSession().values()].some(({ typed }) => Object.keys(typed).length > 0);

/** Somebody has agreed to lose them. */
export const giveUpDrafts = (): void => ofSession().clear();

function askFirst(event: BeforeUnloadEvent): void {
  if (hasDrafts()) event.preventDefault();
}
