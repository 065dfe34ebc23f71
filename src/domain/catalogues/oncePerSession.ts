import { sessionLifetime } from '@/platform/lifetime';

/** Keeps an answer until the sign-out. A question that failed is asked again. */
export function oncePerSession<T>(ask: () => Promise<T>): () => Promise<T> {
  let known: { session: AbortSignal; answer: Promise<T> } | undefined;
  return () => {
    const session = sessionLifetime.signal;
    if (known?.session === session) return known.answer;
    const asked = { session, answer: ask() };
    known = asked;
    asked.answer.catch(() => {
      if (known === asked) known = undefined;
    });
    return asked.answer;
  };
}
