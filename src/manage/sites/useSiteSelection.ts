import { useState } from 'react';
import { selectionBoxOf } from '@/devices/list/selectionBox';
import { trackOnManage } from '@/devices/row/trackOnManage';
import type { SiteRow } from './siteRow';

/** Which of the sites that were found are selected, and the box that selects all that are listed. */
export function useSiteSelection(found: readonly SiteRow[], listed: readonly SiteRow[]) {
  const [ticked, tick] = useState<ReadonlySet<number>>(new Set());
  // What isn't found any more would be changed unseen.
  const selected = found.filter(({ id }) => ticked.has(id));
  const selectionBox = selectionBoxOf(selected.length, found.length);
  const selectedIds = selected.map(({ id }) => id);

  return {
    selected,
    selectedIds,
    selectionBox,
    select(id: number, isSelected: boolean) {
      const others = selectedIds.filter((one) => one !== id);
      tick(new Set(isSelected ? [...others, id] : others));
    },
    deselect: (ids: readonly number[]) =>
      tick(new Set(selectedIds.filter((id) => !ids.includes(id)))),
    /** Only a full box clears: one that is partly ticked takes in everything that is shown. */
    selectAll() {
      const isFull = selectionBox === 'ticked';
      const operation = isFull ? 'Deselect All' : 'Select All';
      trackOnManage('MANAGE_SELECT_ALL', { page: 'Agents', operation });
      tick(new Set(isFull ? [] : [...selectedIds, ...listed.map(({ id }) => id)]));
    },
  };
}
