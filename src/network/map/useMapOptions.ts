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
  const readStored = () => $localStorage.getObject<Partial<MapFilterOptions>>(keyOf(siteId));
  const [options, setOptions] = useState(() => ({ ...atFirst, ...readStored() }));
  return [
    options,
    (changes: Partial<MapFilterOptions>) => {
      // Another tab may have stored other options meanwhile.
      $localStorage.setObject(keyOf(siteId), { ...readStored(), ...changes });
      setOptions({ ...options, ...changes });
    },
  ] as const;
}
