import { useState } from 'react';
import { $localStorage } from '@/platform/localStorage';
import type { MapFilterOptions } from './mapRecords';

/** What suits a small network would hide a large one. */
const keyOf = (siteId: number) => `tarvex.networkMap.${siteId}`;

const atFirst: MapFilterOptions = {
  display_not_updated: false,
  collapse_leafs: true,
  highlight_important_devices: true,
  highlight_alerted_devices: false,
};

/** What the map of a site shows, as chosen on this device. */
export function useMapOptions(siteId: number) {
  const [options, setOptions] = useState(() => ({
    ...atFirst,
    ...$localStorage.getObject<Partial<MapFilterOptions>>(keyOf(siteId)),
  }));
  return [
    options,
    (changes: Partial<MapFilterOptions>) => {
      const next = { ...options, ...changes };
      $localStorage.setObject(keyOf(siteId), next);
      setOptions(next);
    },
  ] as const;
}
