import { useMemo, useState } from 'react';
import type { AgentState } from '@/domain/sites/agentState';
import type { HealthColor } from '../list/siteHealth';
import { type MapPosition, readPosition, writePosition } from './mapPosition';
import { placeOf } from './placeOf';
import type { SitesMapProps } from './SitesMap';
import type { MapSite } from './siteMarkers';

const NONE: readonly MapSite[] = [];

/**
 * What the map shows of a list of sites: nothing until there is one, and only the land while a later
 * one is missing. Its position stands in the address, as a person left it. `colorOf` stays the same
 * function.
 */
export function useSitesMap(
  sites: readonly AgentState[] | undefined,
  colorOf: (site: AgentState) => HealthColor,
  address: string | undefined,
  onMove: (address: string) => void,
): SitesMapProps | undefined {
  const places = useMemo(
    () =>
      sites?.flatMap((site) => {
        const { id, displayName: name, location } = site;
        const place = placeOf(location);
        return place ? { id, name, ...place, color: colorOf(site) } : [];
      }),
    [sites, colorOf],
  );
  const position = useMemo(() => readPosition(address), [address]);
  const [isDrawn, setDrawn] = useState(false);
  if (places && !isDrawn) setDrawn(true);
  if (!isDrawn) return undefined;
  return {
    sites: places ?? NONE,
    position,
    onMove: (position: MapPosition) => onMove(writePosition(position)),
  };
}
