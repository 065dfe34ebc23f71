import { hashKey, keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { useLive } from '@/platform/live';
import type { Question } from './question';
import { currentAnswers, followSessions, holdsFor } from './sessionAnswers';

interface AskOptions<Answer> {
  /** Asks again every so many milliseconds while the screen is there; a function decides by the answer. */
  every?: number | ((answer: Answer | undefined) => number);
  /** Asked again whenever this value changes. */
  since?: unknown;
  /** Until the new question is answered, the answer to the one before stays: for lists and charts. */
  keepsFormer?: boolean;
}

export interface Reply<Answer> {
  /** The latest one; it stays while the same question is asked again, also when that fails. */
  answer: Answer | undefined;
  /** `answer` belongs to the former question: see `keepsFormer`. */
  isFormer: boolean;
  /** A question is under way. */
  isLoading: boolean;
  hasFailed: boolean;
  error: unknown;
  askAgain: () => void;
}

const NOTHING = ['nothing'];

/** For so long a catalogue that has failed is not asked for by each row that is drawn, in milliseconds. */
const LEFT_ALONE = 60_000;

/** So long may an answer take that is asked for again and again, in milliseconds. */
const LONGEST_WAIT = 60_000;

/** Gives up in the end: the next question would wait for one that is never answered. */
function askInTime<Answer>(asked: Question<Answer>, lifetime: AbortSignal): Promise<Answer> {
  const limit = AbortSignal.any([lifetime, AbortSignal.timeout(LONGEST_WAIT)]);
  const answered = new AbortController();
  return Promise.race([
    // It comes first: where it can't even be asked, nobody would hear of the end.
    asked.ask(limit),
    // Not every question ends with its lifetime.
    new Promise<never>((_resolve, reject) => {
      limit.addEventListener('abort', () => reject(limit.reason), { signal: answered.signal });
    }),
  ]).finally(() => answered.abort());
}

/**
 * What the service answers to a question. Screens that ask the same share the answer, what is known
 * already shows at once, and a screen that has gone asks nothing any more. Without a question nothing
 * is asked.
 */
export function useAnswer<Answer>(
  question: Question<Answer> | undefined,
  { every, since, keepsFormer }: AskOptions<Answer> = {},
): Reply<Answer> {
  const [{ client }] = useState(currentAnswers);
  const latest = useSyncExternalStore(followSessions, currentAnswers);
  // At a sign-out the screen still stands for a moment: what it showed was the former user's.
  const asked = latest.client === client ? question : undefined;
  const kept = useLive<unknown>(() => asked?.kept?.()) as Answer | undefined;
  const isEnough = asked?.isLasting === true && kept !== undefined;
  // What is kept elsewhere may be gone there, though it was answered once.
  const isLasting = asked?.isLasting === true && !asked.kept;

  const queryKey = asked?.key ?? NOTHING;
  const { data, error, isFetching, isPlaceholderData, refetch } = useQuery<Answer>(
    {
      queryKey,
      queryFn:
        asked && !isEnough
          ? ({ signal }) => (every ? askInTime(asked, signal) : asked.ask(signal))
          : skipToken,
      staleTime: holdsFor(isLasting ? Number.POSITIVE_INFINITY : 0),
      retryOnMount: ({ state }) =>
        !isLasting || Math.abs(Date.now() - state.errorUpdatedAt) > LEFT_ALONE,
      refetchInterval:
        typeof every === 'function' ? ({ state }) => every(state.data) : (every ?? false),
      // A table in a window of its own is looked at while this one is hidden.
      refetchIntervalInBackground: true,
      placeholderData: keepsFormer && asked ? keepPreviousData : undefined,
    },
    client,
  );

  const askAgain = () => {
    if (asked) void refetch();
  };
  const key = hashKey(queryKey);
  const known = useRef({ since, key });
  const renew = useEffectEvent(askAgain);
  useEffect(() => {
    const before = known.current;
    known.current = { since, key };
    // A question that has only just come is under way.
    if (before.key === key && !Object.is(before.since, since)) renew();
  }, [since, key]);

  return {
    answer: asked && (asked.kept ? kept : data),
    isFormer: isPlaceholderData,
    isLoading: isFetching,
    hasFailed: error !== null,
    error,
    askAgain,
  };
}
