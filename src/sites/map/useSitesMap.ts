import { useMemo } from 'react';
import type { AgentState } from '@/store/agentState';
import type { HealthColor } from '../list/siteHealth';
import { type MapPosition, readPosition, writePosition } from './mapPosition';
import type { SitesMapProps } from './SitesMap';

/**
 * What the map shows of a list of sites. Its position stands in the address, as a person left it.
 * `colorOf` stays the same function.
 */
export function useSitesMap(
  sites: readonly AgentState[] | undefined,
  colorOf: (site: AgentState) => HealthColor,
  address: unknown,
  onMove: (address: string) => void,
): SitesMapProps | undefined {
  const places = useMemo(
    () =>
      sites?.flatMap((site) => {
        const { id, displayName: name, location } = site;
        return location ? { id, name, ...location, color: colorOf(site) } : [];
      }),
    [sites, colorOf],
  );
  return (
    places && {
      sites: places,
      position: readPosition(address),
      onMove: (position: MapPosition) => onMove(writePosition(position)),
    }
  );
}
