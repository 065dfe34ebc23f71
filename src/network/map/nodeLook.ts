import type { MapEdge, MapFilterOptions, MapGraph, MapNode } from './mapRecords';

/** What people have chosen on the map. */
export interface MapMarks {
  /** The id of a node or of a link. */
  selected: string;
  /** The devices that were searched for; undefined without a search. */
  found: ReadonlySet<number> | undefined;
  options: MapFilterOptions;
}

export type SearchResult = 'RESULT' | 'NO_RESULT' | 'EMPTY_SEARCH';

/** A folded group matches when one of its devices does. */
export function searchResultOf(node: MapNode, found: MapMarks['found']): SearchResult {
  if (!found) return 'EMPTY_SEARCH';
  return devicesOf(node).some((id) => found.has(id)) ? 'RESULT' : 'NO_RESULT';
}

/** The ids of the devices behind an icon. */
export const devicesOf = ({ device, leafs }: MapNode) => (device ? [device.id] : leafs);

type Emphasis = 'selected' | 'connected' | undefined;

export function emphasisOf(id: string, selected: string, joined: ReadonlySet<string>): Emphasis {
  if (id === selected) return 'selected';
  return joined.has(id) ? 'connected' : undefined;
}

export const isJoinedTo = ({ id, source, target }: MapEdge, selected: string): boolean =>
  selected !== '' && [id, source, target].includes(selected);

/** The nodes at the other end of the selected one's links, or at both ends of a selected link. */
export const joinedNodes = ({ edges }: MapGraph, selected: string): ReadonlySet<string> =>
  new Set(
    edges
      .filter((edge) => isJoinedTo(edge, selected))
      .flatMap(({ source, target }) => [source, target])
      .filter((id) => id !== selected),
  );
