import { useCallback, useEffect, useState } from 'react';
import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import type { MonitoringDashboard } from '@/requests/dashboards/dashboards';

/** Each person of a shared computer has a selection of their own. */
const entryOf = () => `tarvex.dashboard.current.${inject('userService').getUser().id}`;

function readSelection(): unknown {
  return $localStorage.getObject<unknown>(entryOf(), undefined, true);
}

function storeSelection(id: number | undefined): void {
  if (id === undefined) $localStorage.remove(entryOf(), true);
  else $localStorage.set(entryOf(), id, true);
}

/** The one that was selected last, or else the first; also after a colleague has deleted it. */
export function useSelectedDashboard(dashboards: readonly MonitoringDashboard[] | undefined) {
  const [chosen, choose] = useState(readSelection);
  const selected = dashboards?.find(({ id }) => id === chosen) ?? dashboards?.[0];
  // What is shown is what is stored, so that the next visit begins with it.
  const isKnown = dashboards !== undefined;
  const selectedId = selected?.id;
  useEffect(() => {
    if (isKnown && selectedId !== readSelection()) storeSelection(selectedId);
  }, [isKnown, selectedId]);
  const select = useCallback((id: number) => {
    storeSelection(id);
    choose(id);
  }, []);
  return { selected, select };
}
