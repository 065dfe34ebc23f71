import type { Plain } from '@/platform/live';

/** Something that screens want to know of the service. Equal keys share one answer. */
export interface Question<Answer> {
  readonly key: readonly unknown[];
  ask(lifetime: AbortSignal): Promise<Answer>;
  /** Reads the answer from the live object or the store that keeps it. */
  kept?: () => Answer | undefined;
  /** The answer never grows old by itself, so the service is asked only while there is none. */
  isLasting?: boolean;
}

/** All questions of one declaration, such as the guests of every site. */
export interface QuestionKind {
  readonly key: readonly unknown[];
}

let declared = 0;

/**
 * Declares what can be asked, beside the request that asks it. Details are plain values.
 *
 *   export const siteGuests = question('siteGuests', (lifetime, siteId: number) =>
 *     guestHandler.getGuests(siteId, lifetime));
 *
 *   useAnswer(siteGuests(7));                 on a screen
 *   write(action, { renews: [siteGuests] });  asks all of them again: siteGuests(7) only that one
 *
 * With `isLasting` one answer is enough until a write renews it: for catalogues.
 */
export function question<Details extends readonly unknown[], Answer>(
  name: string,
  ask: (lifetime: AbortSignal, ...details: Details) => Promise<Answer>,
  { isLasting = false } = {},
): QuestionKind & ((...details: Details) => Question<Answer>) {
  // Numbered, so that two declarations never share an answer.
  const kind = `${name} ${++declared}`;
  return Object.assign(
    (...details: Details): Question<Answer> => ({
      key: [kind, ...details],
      ask: (lifetime) => ask(lifetime, ...details),
      isLasting,
    }),
    { key: [kind] },
  );
}

/**
 * A question whose answer a live object or the store keeps, since more than screens need it. A screen sees
 * no difference: it shows what is kept, also when that changes without being asked.
 *
 *   export const contactChannels = keptQuestion('contactChannels', loadChannels, {
 *     kept: () => inject('userService').getUser().allChannels,
 *   });
 */
export function keptQuestion<Details extends readonly unknown[], Answer>(
  name: string,
  ask: (lifetime: AbortSignal, ...details: Details) => Promise<unknown>,
  {
    kept,
    isLasting = false,
  }: {
    kept: (...details: NoInfer<Details>) => (Answer & Plain<Answer>) | undefined;
    isLasting?: boolean;
  },
): QuestionKind & ((...details: Details) => Question<Answer>) {
  const asked = question(name, async (lifetime, ...details: Details) => {
    await ask(lifetime, ...details);
    return true;
  });
  return Object.assign(
    (...details: Details): Question<Answer> => ({
      ...(asked(...details) as Question<never>),
      kept: () => kept(...details),
      isLasting,
    }),
    { key: asked.key },
  );
}
