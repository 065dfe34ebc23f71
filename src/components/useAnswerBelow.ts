import { useEffect, useState } from 'react';
import type { Reply } from '@/api/useAnswer';

/** Most answers are here by then, and nobody waits much longer for a switch. Milliseconds. */
const PATIENCE = 2000;

/**
 * For switches below a card that grows with an answer of its own: they come after it, or they would move
 * under the pointer. If it takes long, they don't wait for it.
 */
export function useAnswerBelow<Answer>(reply: Reply<Answer>, above: Reply<unknown>): Reply<Answer> {
  const [isPatient, setPatient] = useState(true);
  const isHere = reply.answer !== undefined;
  // On a slow line all answers are late, and the one above may be next.
  useEffect(() => {
    if (!isHere) return undefined;
    const timer = setTimeout(() => setPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isHere]);
  const isTooEarly = isPatient && above.answer === undefined && above.isLoading;
  return isTooEarly ? { ...reply, answer: undefined } : reply;
}
