import { createContext, use } from 'react';
import { type Outcome, tellOutcome } from '@/api/writeAll';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import { translate } from './outcome.texts';

export interface OutcomeWords {
  /** Counts those that have taken the change: "2 devices changed". */
  done: TextKey;
  /** Counts the others: "2 devices were not changed". */
  refused: TextKey;
  /** What it was about: "Location". */
  what?: string | undefined;
}

export interface ToldOutcome extends OutcomeWords {
  outcome: Outcome<unknown>;
}

interface OutcomePlace {
  /** What was refused last, until somebody closes it or tries again. */
  told?: ToldOutcome | undefined;
  tell: TellOutcome;
  close: () => void;
}

export type TellOutcome = (told: ToldOutcome) => void;

/** For a change that takes several requests: it is told once how all of them went. */
export async function tellTogether(
  tell: TellOutcome,
  requests: readonly ((tell: TellOutcome) => Promise<unknown>)[],
): Promise<void> {
  const told: ToldOutcome[] = [];
  const answers = await Promise.allSettled(requests.map((send) => send((one) => told.push(one))));
  const [first] = told;
  if (first) {
    const done = told.flatMap(({ outcome }) => outcome.done);
    const failed = told.flatMap(({ outcome }) => outcome.failed);
    tell({ ...first, outcome: { done, failed } });
  }
  for (const answer of answers) if (answer.status === 'rejected') throw answer.reason;
}

/** For those who have gone on to another screen meanwhile, or never had a place for it. */
export function tellAnywhere({ outcome, done, refused }: ToldOutcome): void {
  tellOutcome(outcome, refused);
  if (outcome.failed.length > 0 || outcome.done.length === 0) return;
  const text = translate(done, { count: outcome.done.length });
  inject('globalLoaderService').showSuccess(text);
}

export const OutcomeContext = createContext<OutcomePlace>({ tell: tellAnywhere, close() {} });

/** Tells how work on a selection has ended: above its list what was refused, else a short message. */
export const useTellOutcome = () => use(OutcomeContext).tell;
