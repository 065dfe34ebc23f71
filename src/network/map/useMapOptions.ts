import { useState } from 'react';
import { $localStorage } from '@/platform/localStorage';
import type { MapFilterOptions } from './mapRecords';

const KEY = 'tarvex.networkMap';

const atFirst: MapFilterOptions = {
  display_not_updated: false,
  collapse_leafs: true,
  highlight_important_devices: true,
  highlight_alerted_devices: false,
};

/** What the map shows, as chosen on this device. */
export function useMapOptions() {
  const [options, setOptions] = useState(() => ({
    ...atFirst,
    ...$localStorage.getObject<Partial<MapFilterOptions>>(KEY),
  }));
  return [
    options,
    (changes: Partial<MapFilterOptions>) => {
      const next = { ...options, ...changes };
      $localStorage.setObject(KEY, next);
      setOptions(next);
    },
  ] as const;
}
