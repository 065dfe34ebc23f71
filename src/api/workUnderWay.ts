interface Work {
  session: AbortSignal;
  isGivenUp?: boolean;
}

/** The sessions in which people have begun work on many things that still goes on. */
const underWay = new Set<Work>();

/** The end of the session would cut it off half-way. */
export const isWorkUnderWay = (): boolean =>
  [...underWay].some(({ session, isGivenUp }) => !session.aborted && !isGivenUp);

/** Of a former session, too: until then nobody knows what was not done. */
export const isWorkUnanswered = (): boolean => underWay.size > 0;

/** Somebody has agreed to lose the rest. */
export function giveUpWork(): void {
  for (const work of underWay) work.isGivenUp = true;
}

// Nobody would hear of the rest.
const askFirst = (event: BeforeUnloadEvent) => isWorkUnderWay() && event.preventDefault();

/** Whoever reloads or signs out is asked first, until the returned function says that the work has ended. */
export function beginWork(session: AbortSignal): () => void {
  const work = { session };
  underWay.add(work);
  addEventListener('beforeunload', askFirst);
  return () => {
    underWay.delete(work);
    if (underWay.size === 0) removeEventListener('beforeunload', askFirst);
  };
}
