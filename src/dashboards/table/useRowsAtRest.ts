import { type RefObject, useState, useSyncExternalStore } from 'react';
import { watchLayers } from '@/kit/layers/layerStack';

/** What a person has opened in a row, such as who is told about its value. */
const OPEN = '.tvx-table-rows [aria-expanded="true"]';

/**
 * New rows wait while somebody works in one of the present ones: another order could take the row out of
 * sight, and what was typed there with it.
 */
export function useRowsAtRest<Rows>(rows: Rows, table: RefObject<HTMLElement | null>): Rows {
  const isBusy = useSyncExternalStore(
    watchLayers,
    () => table.current?.querySelector(OPEN) != null,
  );
  const [shown, show] = useState(rows);
  if (!isBusy && shown !== rows) show(rows);
  return isBusy ? shown : rows;
}
