import type { ReactNode } from 'react';
import { type ManyOptions, type Outcome, writeAll } from '@/api/writeAll';
import { inject } from '@/platform/injector';
import { translate } from './outcome.texts';
import type { OutcomeWords, TellOutcome } from './outcomeContext';

export interface Deletion<Item>
  extends Omit<ManyOptions<Item>, 'failed' | 'tell' | 'onProgress'>,
    Omit<OutcomeWords, 'what'> {
  /** What people are asked before: what goes, and what goes with it. */
  asks: { title: string; subTitle?: ReactNode; okText?: string };
}

/**
 * Asks first, tells how far it is, and names what was refused. Resolves with nothing when the person has
 * thought better of it.
 */
export async function deleteMany<Item>(
  items: readonly Item[],
  remove: (item: Item) => Promise<unknown>,
  { asks, done, refused, ...options }: Deletion<Item>,
  tell: TellOutcome,
): Promise<Outcome<Item> | undefined> {
  const isSure = await inject('tvxPopup').confirm({
    forceOpening: true,
    type: 'negative',
    iconClass: 'delete',
    okText: translate('YES_REMOVE'),
    okType: 'tvx-destructive',
    ...asks,
  });
  if (!isSure) return undefined;

  const { showLoader, hideLoader } = inject('globalLoaderService');
  // Each time: a screen that has opened meanwhile takes the loader away.
  const showProgress = (ended: number) =>
    showLoader(translate('OUTCOME.DELETING', { ended, total: items.length }), false);
  showProgress(0);
  return writeAll(items, remove, {
    ...options,
    failed: refused,
    onProgress: showProgress,
    tell(outcome) {
      hideLoader();
      tell({ outcome, done, refused });
    },
  });
}
