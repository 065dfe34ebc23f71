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
  address: string | undefined,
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
  const position = useMemo(() => readPosition(address), [address]);
  return (
    places && {
      sites: places,
      position,
      onMove: (position: MapPosition) => onMove(writePosition(position)),
    }
  );
}
