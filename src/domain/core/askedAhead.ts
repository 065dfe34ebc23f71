import { sessionLifetime } from '@/platform/lifetime';

/**
 * A question of the start that is asked before its turn. Whoever's turn it is takes that answer, as good or
 * bad as it is; everybody after that asks anew.
 */
export function askedAhead<Answer>(ask: () => Promise<Answer>) {
  let early: { session: AbortSignal; answer: Promise<Answer> } | undefined;
  return {
    askAhead(): void {
      early = { session: sessionLifetime.signal, answer: ask() };
      early.answer.catch(() => {});
    },
    take(): Promise<Answer> {
      const taken = early;
      early = undefined;
      return taken?.session === sessionLifetime.signal ? taken.answer : ask();
    },
  };
}
