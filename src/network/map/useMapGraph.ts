import { useMemo } from 'react';
import { searchKeys } from '@/devices/listChoices';
import { now } from '@/platform/dates';
import { filtersService } from '@/platform/filtersService';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TopologyLink } from '@/requests/devices/linkRecord';
import type { MapFilterOptions, MapGraph } from './mapRecords';
import { networkGraph } from './networkGraph';
import { toMapDevice } from './toMapDevice';

const plainLink = ({ host_device_id, attached_device_id, outlet }: TopologyLink) => ({
  host_device_id,
  attached_device_id,
  outlet: { type: outlet?.type },
});

/** The open site's network as it is known now. */
export function useMapGraph(
  { display_not_updated, collapse_leafs }: MapFilterOptions,
  expandedLeafs: ReadonlySet<number>,
): MapGraph {
  const { data } = inject('deviceService');
  const known = useLive(
    () => ({
      devices: data.devices.filter((device) => device.isMainDevice()).map(toMapDevice),
      links: data.network_topology.map(plainLink),
      discoveredLinks: data.network_topology_from_discovered_links.map(plainLink),
    }),
    () => [data.revision, data.network_topology],
  );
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
      return searchText ? data.devices.filter(matches).map(({ id }) => id) : undefined;
    },
    () => [data.revision, searchText],
  );
  return useMemo(() => ids && new Set(ids), [ids]);
}
