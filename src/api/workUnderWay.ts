/** The sessions in which people have begun work on many things that still goes on. */
const underWay = new Set<{ session: AbortSignal }>();

/** The end of the session would cut it off half-way. */
export const isWorkUnderWay = (): boolean => [...underWay].some(({ session }) => !session.aborted);

/** Somebody has agreed to lose the rest. */
export const giveUpWork = (): void => underWay.clear();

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
