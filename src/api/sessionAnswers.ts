import { QueryCache, QueryClient } from '@tanstack/react-query';
import { sessionLifetime } from '@/platform/lifetime';
import { logFailure } from './failure';
import type { Question, QuestionKind } from './question';

const KEPT = 30 * 60 * 1000;

/** What screens have asked in one session, from a sign-out to the next. */
interface SessionAnswers {
  client: QueryClient;
}

const followers = new Set<() => void>();
let answers = start();

function start(): SessionAnswers {
  const session = sessionLifetime.signal;
  const client = new QueryClient({
    queryCache: new QueryCache({
      onError: (error) => logFailure('A screen could not load its data', error),
    }),
    defaultOptions: {
      queries: {
        gcTime: KEPT,
        // The browser's guess about the network is no reason not to try.
        networkMode: 'always',
        refetchOnReconnect: true,
        refetchOnWindowFocus: false,
        // The transport repeats what is worth repeating.
        retry: false,
      },
    },
  });
  client.mount();
  const end = () => {
    client.unmount();
    // Questions under way end, too.
    client.clear();
    // A new one: screens that still stand would go on showing what an emptied one had told them.
    answers = start();
    for (const follow of followers) follow();
  };
  session.addEventListener('abort', end, { once: true });
  return { client };
}

export const currentAnswers = (): SessionAnswers => answers;

export function followSessions(follow: () => void): () => void {
  followers.add(follow);
  return () => followers.delete(follow);
}

/** Asks again what screens show of these, and forgets what is known of the rest. */
export function renewAnswers(stale: readonly (Question<unknown> | QuestionKind)[]): void {
  const { client } = answers;
  for (const { key } of stale) {
    // The library would wait for a first answer that is under way, though it may be from before the change.
    void client.cancelQueries({
      queryKey: key,
      predicate: ({ state }) => state.data === undefined,
    });
    void client.invalidateQueries({ queryKey: key });
  }
}

/** They no longer hold: whoever asks next waits for the new answer. */
export function forgetAnswers(stale: readonly (Question<unknown> | QuestionKind)[]): void {
  for (const { key } of stale) answers.client.removeQueries({ queryKey: key });
}

/** For a "Refresh": resolves once screens show the new answers, or that there are none. */
export async function askAllAgain(stale: readonly QuestionKind[]): Promise<void> {
  await Promise.all(stale.map(({ key }) => answers.client.invalidateQueries({ queryKey: key })));
}

/** What is being read since before a change would bring back what was there. */
function askAnewWhatIsUnderWay(queryKey: Question<unknown>['key']): void {
  const underWay = { queryKey, fetchStatus: 'fetching' } as const;
  // The library would wait for a first answer.
  void answers.client.cancelQueries(underWay, { silent: true, revert: false });
  void answers.client.refetchQueries(underWay);
}

type Change<Answer> = (answer: Answer) => Answer;
const copies = new Set<{ kind: unknown; follow(change: unknown): void }>();

/**
 * What a write has changed about records in lists, until the service is asked again. What is being read is
 * asked for again at once: call it only after a change.
 */
export function changeAnswers<Answer>(
  { key }: QuestionKind | (QuestionKind & ((...details: never[]) => Question<Answer>)),
  change: Change<Answer>,
): void {
  answers.client.setQueriesData<Answer>({ queryKey: key }, (answer) => answer && change(answer));
  askAnewWhatIsUnderWay(key);
  for (const { kind, follow } of copies) if (kind === key[0]) follow(change);
}

/** For who keeps parts of an answer, such as ticked rows of another page: the same changes go for them. */
export function followChanges<Answer>(
  { key: [kind] }: Question<Answer>,
  follow: (change: Change<Answer>) => void,
): () => void {
  const copy = { kind, follow };
  copies.add(copy);
  return () => copies.delete(copy);
}

/** What was answered last, for code that only wants to know what screens know. */
export const knownAnswer = <Answer>({ key }: Question<Answer>): Answer | undefined =>
  answers.client.getQueryData<Answer>(key);

/** The same for who builds on it: nothing once a write has made it old. */
export function answerInForce<Answer>({ key }: Question<Answer>): Answer | undefined {
  const state = answers.client.getQueryState<Answer>(key);
  return state?.isInvalidated ? undefined : state?.data;
}

/** So long nobody asks for what came with another answer, in milliseconds. */
const HOLDS = 10_000;

/**
 * For how long an answer is good, in milliseconds. One from the future came before the clock of the computer
 * was set back: it would stay until that catches up.
 */
export const holdsFor =
  (time: number) =>
  ({ state }: { state: { dataUpdatedAt: number } }): number =>
    state.dataUpdatedAt > Date.now() + HOLDS ? Number.NEGATIVE_INFINITY : time;

/** What came with another answer: screens show it at once. Those that open later ask for it all the same. */
export function alreadyAnswered<Answer>({ key }: Question<Answer>, answer: Answer): void {
  // The library asks for whatever is older than now.
  answers.client.setQueryData(key, answer, { updatedAt: Date.now() + HOLDS });
}

/**
 * What a write has changed in a known answer: it shows at once, also when asking again fails. If the answer
 * is being read, it is asked for again at once.
 */
export function changeAnswer<Answer>(
  { key }: Question<Answer>,
  change: (answer: Answer) => Answer,
): void {
  answers.client.setQueryData<Answer>(key, (answer) => answer && change(answer));
  askAnewWhatIsUnderWay(key);
}

/** What another request has told since; what is being read goes on, and holds as well. */
export function replaceAnswer<Answer>({ key }: Question<Answer>, answer: Answer): void {
  answers.client.setQueryData<Answer>(key, (known) => known && answer);
}

/** The service is there again: screens that show a failure get another answer. */
export function askFailedAgain(): void {
  void answers.client.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  });
}

/**
 * For a write that ends in the new answer to a question, as `changeRecord` does: screens show it at once,
 * and a question that was under way doesn't bring the old one back.
 */
export async function answeredBy<Answer>(
  { key }: Question<Answer>,
  action: () => Promise<Answer>,
): Promise<Answer> {
  // After a sign-out these are nobody's any more.
  const { client } = answers;
  const answer = await action();
  await client.cancelQueries({ queryKey: key });
  client.setQueryData(key, answer);
  return answer;
}
