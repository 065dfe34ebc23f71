import { useEffect, useEffectEvent, useState } from 'react';
import { logFailure } from '@/api/failure';

interface Reply<Answer> {
  /** The latest one that came; it stays while the next is on its way. */
  answer?: Answer;
  isLoading: boolean;
  hasFailed: boolean;
}

/**
 * Asks the service anew whenever the question changes, and drops an answer that arrives after a newer
 * question. Without a question nothing is asked.
 */
export function useAnswer<Answer>(
  question: readonly unknown[] | undefined,
  ask: (lifetime: AbortSignal) => Promise<Answer>,
): Reply<Answer> & { askAgain: () => void } {
  const [reply, setReply] = useState<Reply<Answer>>({ isLoading: true, hasFailed: false });
  const [attempt, setAttempt] = useState(0);
  const send = useEffectEvent(ask);
  const key = question && JSON.stringify([...question, attempt]);

  useEffect(() => {
    if (!key) return;
    const latest = new AbortController();
    const { signal } = latest;
    setReply((before) => ({ ...before, isLoading: true }));
    send(signal).then(
      (answer) => signal.aborted || setReply({ answer, isLoading: false, hasFailed: false }),
      (error) => {
        if (signal.aborted) return;
        logFailure('A screen could not load its data', error);
        setReply({ isLoading: false, hasFailed: true });
      },
    );
    return () => latest.abort();
  }, [key]);

  return { ...reply, askAgain: () => setAttempt((count) => count + 1) };
}
