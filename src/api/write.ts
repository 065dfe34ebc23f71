import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import { type TextKey, translate } from '@/platform/texts';
import { track } from '@/platform/track';
import { failureFacts, isFailure, isLateAnswer, logFailure, refusalText } from './failure';
import { ChangedMeanwhile, DeletedMeanwhile } from './meanwhile';
import type { Question, QuestionKind } from './question';
import { renewAnswers } from './sessionAnswers';

export interface WriteOptions {
  /** What did not happen, in words: "The tag could not be removed". */
  failed: TextKey;
  /** Values for the placeholders of that text. */
  names?: Record<string, string>;
  /** Questions that have another answer once the service has accepted, or if somebody was faster. */
  renews?: readonly (Question<unknown> | QuestionKind)[];
  /** Tells some refusals in its own way, and says so by `true`: nothing else is told then. */
  explains?: ((error: unknown) => boolean) | undefined;
  /** The event that analytics counts; a failure goes along as `error`. */
  tracks?: readonly [event: string, properties?: Record<string, unknown>];
}

/** What did not happen, and why. */
export interface Refused {
  what: string;
  reason: string;
}

export type TellRefusal = (what: string, reason: string) => void;

/** Long enough to be read by somebody who looks elsewhere. */
const READING_TIME = 12_000;

/** The last notice about each thing that did not happen. */
const toldLast = new Map<string, { reason: string; takeAway: () => void }>();

/**
 * A notice that passes by itself, so that work goes on. With `stays`, and while people look at another tab, it
 * waits until it is closed. Whoever tries again and is refused again reads it once.
 */
export function tellRefusal(what: string, reason: string, { stays = false } = {}): void {
  const former = toldLast.get(what);
  if (former?.reason === reason) former.takeAway();
  const takeAway = inject('messageBannerListService').pushMessage({
    bannerType: 'negative',
    title: what,
    message: reason,
    timeout: stays || document.hidden ? 0 : READING_TIME,
  });
  toldLast.set(what, { reason, takeAway });
  // The reasons name devices, which are nothing for whoever signs in next.
  sessionLifetime.signal.addEventListener('abort', forgetTold, { once: true });
}

const forgetTold = () => toldLast.clear();

/**
 * Asked for before a new try: takes the notice of the former one away once the new one has succeeded.
 * Another refusal of the kind may come meanwhile, and stays.
 */
export function formerRefusal(what: string): () => void {
  const former = toldLast.get(what);
  return () => former?.takeAway();
}

/**
 * Everything that changes something on the service goes through here. Resolves with whether it was
 * accepted; a refusal is told wherever the person is by now, and written into the log.
 */
export async function write(
  action: () => Promise<unknown>,
  { failed, names, renews = [], explains, tracks }: WriteOptions,
  tell: TellRefusal = tellRefusal,
): Promise<boolean> {
  const session = sessionLifetime.signal;
  const what = translate(failed, names);
  const takeRefusalAway = formerRefusal(what);
  try {
    await action();
  } catch (error) {
    logFailure(what, error);
    if (tracks) track(tracks[0], { ...tracks[1], error: failureFacts(error) });
    if (!session.aborted && isOutdated(error)) renewAnswers(renews);
    // Also beside the general "Forbidden", which doesn't say what is forbidden.
    if (!session.aborted && !explains?.(error)) tell(what, refusalText(error));
    return false;
  }
  takeRefusalAway();
  if (tracks) track(...tracks);
  if (!session.aborted) renewAnswers(renews);
  return true;
}

/** What was to be changed may be gone, there already or changed: the screen shows an earlier state. */
export const isOutdated = (error: unknown): boolean =>
  isLateAnswer(error) ||
  error instanceof DeletedMeanwhile ||
  error instanceof ChangedMeanwhile ||
  isFailure(error, 404) ||
  isFailure(error, 409);
