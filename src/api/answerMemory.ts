import { sessionLifetime } from '@/platform/lifetime';

/** Answers that never change, kept until the sign-out. What has failed is asked again. */
export function answerMemory<Answer>() {
  let known = { session: sessionLifetime.signal, answers: new Map<string, Answer>() };
  const answers = () => {
    const session = sessionLifetime.signal;
    if (known.session !== session) known = { session, answers: new Map() };
    return known.answers;
  };
  return {
    async recall(key: string, ask: () => Promise<Answer>): Promise<Answer> {
      const before = answers();
      const found = before.get(key);
      if (found) return found;
      const answer = await ask();
      // Nobody else's, if the user has changed meanwhile.
      before.set(key, answer);
      return answer;
    },
    forget(isMeant: (key: string) => boolean): void {
      for (const key of answers().keys()) if (isMeant(key)) answers().delete(key);
    },
  };
}
