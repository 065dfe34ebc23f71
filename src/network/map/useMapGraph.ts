/*
 * Connects the live device data to React: one hook builds the map's graph from it, the other the
 * set of devices that match a search. Both read through a function paired with a revision, and
 * memoize what they derive, so hooks further on can compare by identity.
 */
import { useMemo } from 'react';
import { searchKeys } from '@/devices/listChoices';
import { now } from '@/platform/dates';
import { filtersService } from '@/platform/filtersService';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { MapFilterOptions, MapGraph } from './mapRecords';
import { networkGraph } from './networkGraph';
import { networkRevision, readNetwork } from './readNetwork';

/** The open site's network as it is known now. */
export function useMapGraph(
  { display_not_updated, collapse_leafs }: MapFilterOptions,
  expandedLeafs: ReadonlySet<number>,
): MapGraph {
  const known = useLive(readNetwork, networkRevision);
  // The time is read only when one of the dependencies changes; its passing alone builds no new
  // graph.
  return useMemo(
    () =>
      networkGraph({
        ...known,
        showsNotUpdated: display_not_updated,
        foldsLeafs: collapse_leafs,
        expandedLeafs,
        now: now(),
      }),
    [known, display_not_updated, collapse_leafs, expandedLeafs],
  );
}

/** The devices that match a search; undefined without one. */
export function useFoundDevices(searchText: string): ReadonlySet<number> | undefined {
  const { data } = inject('deviceService');
  const ids = useLive(
    () => {
      const matches = filtersService.generateObjectMatchingFunction(searchText, searchKeys);
      // No search gives undefined and a search without matches an empty set, so the two can be
      // told apart.
      return searchText ? data.devices.filter(matches).map(({ id }) => id) : undefined;
    },
    () => [data.revision, searchText],
  );
  return useMemo(() => ids && new Set(ids), [ids]);
}
