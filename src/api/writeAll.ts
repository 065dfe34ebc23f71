import { translate } from '@/kit/kit.texts';
import { figure } from '@/platform/figures';
import { sessionLifetime } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import { noteCutOff } from './cutOffWork';
import { isFailure, logFailure, refusalText } from './failure';
import { renewAnswers } from './sessionAnswers';
import { beginWork } from './workUnderWay';
import { formerRefusal, isOutdated, tellRefusal, type WriteOptions } from './write';

/** The longest that it takes, in milliseconds. */
const SIGN_OUT = 10_000;

export interface Refusal<Item> {
  item: Item;
  name: string;
  /** Where it is, when the others are elsewhere. */
  site?: string | undefined;
  reason: string;
}

/** How work on many things has ended. */
export interface Outcome<Item> {
  done: Item[];
  failed: Refusal<Item>[];
}

export interface ManyOptions<Item> extends Omit<WriteOptions, 'tracks'> {
  nameOf: (item: Item) => string;
  siteOf?: (item: Item) => string | undefined;
  /** Tells what was refused in its own place; without it a popup tells. */
  tell?: (outcome: Outcome<Item>) => void;
  /** How many are sent at a time. */
  atOnce?: number;
  /** Told after each of them, so that people see how far it is. */
  onProgress?: (ended: number) => void;
}

/**
 * The same write for many things. What is refused is named once, with the reasons, when all have ended.
 * After a deletion the screen keeps selected what has failed; after a change the selection stays.
 */
export async function writeAll<Item>(
  items: readonly Item[],
  action: (item: Item) => Promise<unknown>,
  {
    failed,
    names,
    nameOf,
    siteOf,
    renews = [],
    explains,
    tell = (outcome) => tellOutcome(outcome, failed, names),
    atOnce = 6,
    onProgress,
  }: ManyOptions<Item>,
): Promise<Outcome<Item>> {
  const session = sessionLifetime.signal;
  const whatFailed = (count: number) => translate(failed, { ...names, count });
  const takeRefusalAway = formerRefusal(whatFailed(items.length));
  const errors = new Map<Item, unknown>();
  const waiting = [...items];
  let ended = 0;
  const work = async () => {
    for (let item = waiting.shift(); item !== undefined; item = waiting.shift()) {
      try {
        // The next session may be somebody else's.
        session.throwIfAborted();
        await action(item);
      } catch (error) {
        logFailure(whatFailed(1), error);
        errors.set(item, error);
      }
      ended++;
      if (!session.aborted) onProgress?.(ended);
    }
  };
  const end = beginWork(session);
  await Promise.all(Array.from({ length: atOnce }, work));
  end();

  const outcome: Outcome<Item> = {
    done: items.filter((item) => !errors.has(item)),
    failed: [...errors].map(([item, error]) => ({
      item,
      name: nameOf(item),
      site: siteOf?.(item),
      reason: refusalText(error),
    })),
  };
  const noteRest = () => noteCutOff(whatFailed(errors.size));
  if (session.aborted) {
    if (errors.size > 0) noteRest();
    return outcome;
  }
  // The session ends a moment after what it was refused for, and takes along what is told here.
  if ([...errors.values()].some((error) => isFailure(error, 401))) {
    session.addEventListener('abort', noteRest, { signal: AbortSignal.timeout(SIGN_OUT) });
  }
  if (outcome.done.length > 0 || [...errors.values()].some(isOutdated)) renewAnswers(renews);
  if (errors.size === 0) takeRefusalAway();
  const explained = explainOnce([...errors.values()], explains);
  const untold = outcome.failed.filter(({ item }) => !explained.has(errors.get(item)));
  tell({ ...outcome, failed: untold });
  return outcome;
}

/** Errors of one kind explain themselves once. */
function explainOnce(errors: readonly unknown[], explains?: (error: unknown) => boolean) {
  const kinds = new Map<string, boolean>();
  const isExplained = (error: unknown) => {
    const kind = refusalText(error);
    const known = kinds.get(kind) ?? explains?.(error) ?? false;
    kinds.set(kind, known);
    return known;
  };
  return new Set(errors.filter(isExplained));
}

/** More names would fill the notice and help nobody. */
const NAMED = 6;

export const fewOf = (names: readonly string[]): string =>
  names.length <= NAMED + 1
    ? names.join(', ')
    : translate('KIT.AND_MORE', {
        names: names.slice(0, NAMED).join(', '),
        count: figure(names.length - NAMED),
      });

/** Names what was refused, once, also where one request has answered for many things. */
export function tellOutcome(
  { failed }: Outcome<unknown>,
  what: TextKey,
  names?: WriteOptions['names'],
): void {
  if (failed.length === 0) return;
  const byReason = new Map<string, string[]>();
  for (const { name, site, reason } of failed) {
    const named = site ? `${name} (${site})` : name;
    byReason.set(reason, [...(byReason.get(reason) ?? []), named]);
  }
  const lines = [...byReason].map(([reason, refused]) =>
    [fewOf(refused), reason].filter(Boolean).join(': '),
  );
  tellRefusal(translate(what, { ...names, count: failed.length }), lines.join('\n'), {
    stays: failed.length > 1,
  });
}
