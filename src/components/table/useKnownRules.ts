import { useEffect, useEffectEvent } from 'react';
import type { ListView, ServedList } from './useServedList';

/**
 * Takes away what a link filters or sorts by in columns that are not there, for this person or any more:
 * nobody could see or end it.
 */
export function useKnownRules(
  { view, change }: Pick<ServedList<object>, 'view' | 'change'>,
  columns: readonly { id: string }[],
): void {
  const isKnown = ({ id }: { id: string }) => columns.some((column) => column.id === id);
  const hasUnknown = ![...view.filters, ...view.sortBy].every(isKnown);
  const drop = useEffectEvent(({ filters, sortBy, page }: ListView) =>
    // On the same page: else the back button would lead into the broken link again and again.
    change({ filters: filters.filter(isKnown), sortBy: sortBy.filter(isKnown), page }),
  );
  useEffect(() => {
    if (hasUnknown) drop(view);
  }, [hasUnknown, view]);
}
