import { sessionLifetime } from '@/platform/lifetime';

interface Remembered<Answer> {
  answer: Answer;
  at: number;
}

/** Answers that hardly change, kept until the sign-out. What has failed is asked again. */
export function answerMemory<Answer>({ lasts = Number.POSITIVE_INFINITY } = {}) {
  let known = { session: sessionLifetime.signal, answers: new Map<string, Remembered<Answer>>() };
  const answers = () => {
    const session = sessionLifetime.signal;
    if (known.session !== session) known = { session, answers: new Map() };
    return known.answers;
  };
  return {
    async recall(key: string, ask: () => Promise<Answer>): Promise<Answer> {
      const before = answers();
      const found = before.get(key);
      // The clock of the computer may have been set back since.
      if (found && Math.abs(Date.now() - found.at) < lasts) return found.answer;
      const answer = await ask();
      // Nobody else's, if the user has changed meanwhile.
      before.set(key, { answer, at: Date.now() });
      return answer;
    },
    forget(isMeant: (key: string) => boolean): void {
      for (const key of answers().keys()) if (isMeant(key)) answers().delete(key);
    },
  };
}
