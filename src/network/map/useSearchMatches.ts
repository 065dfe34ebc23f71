import { type RefObject, useMemo, useRef } from 'react';
import type { Arrangement } from './arrangement';
import type { MapDrawing } from './mapDrawing';
import type { MapGraph } from './mapRecords';
import { devicesOf, type MapMarks, searchResultOf } from './nodeLook';

/** What a search has found on the map, and the way there: most of a large one is out of sight. */
export function useSearchMatches(
  found: MapMarks['found'],
  arranged: { graph: MapGraph; arrangement: Arrangement } | undefined,
  drawing: RefObject<MapDrawing | null>,
) {
  const shown = useRef('');
  const nodes = useMemo(
    () => (arranged?.graph.nodes ?? []).filter((node) => searchResultOf(node, found) === 'RESULT'),
    [arranged?.graph, found],
  );
  return {
    count: nodes.flatMap(devicesOf).filter((id) => found?.has(id)).length,
    /** Puts the next one into the middle; after the last comes the first again. */
    showNext(): void {
      const next = nodes[nodes.findIndex(({ id }) => id === shown.current) + 1] ?? nodes[0];
      const place = next && arranged?.arrangement.places[next.id];
      if (!place) return;
      shown.current = next.id;
      drawing.current?.moveNear(place);
    },
  };
}
