/*
 * Gives every node and link of the graph a place, with the arranging done asynchronously. The
 * graph is reduced to a text of its ids and links; only when that text changes does the arranger
 * run again. Its answer is stored with the shape and graph it belongs to, and fresh device data is
 * laid over it as long as the shape is the same.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { logFailure } from '@/api/failure';
import type { Arrangement, Shape } from './arrangement';
import { createArranger } from './createArranger';
import { keepPlace } from './keepPlace';
import type { MapGraph } from './mapRecords';

interface Arranged {
  graph: MapGraph;
  arrangement: Arrangement;
}

/**
 * The graph with a place for everything. While a graph of another shape is being arranged, the former one
 * stays; news of its devices alone moves nothing.
 */
export function useArrangement(
  graph: MapGraph,
  /** The id of the node that keeps its place. */
  anchor: string,
): { arranged?: Arranged; hasFailed: boolean } {
  const shape = useMemo(() => JSON.stringify(shapeOf(graph)), [graph]);
  const [latest, setLatest] = useState<{ shape: string } & Arranged>();
  const [hasFailed, setFailed] = useState(false);
  const arrange = useRef<ReturnType<typeof createArranger>>(undefined);
  // Stands before the effect that arranges: effects run in order, and that one needs the arranger
  // to be there on the first run.
  useEffect(() => {
    const map = new AbortController();
    arrange.current = createArranger(map.signal);
    return () => map.abort();
  }, []);

  const takeIn = useEffectEvent((arrangement: Arrangement) =>
    setLatest({ shape, graph, arrangement: keepPlace(anchor, latest?.arrangement, arrangement) }),
  );
  useEffect(() => {
    let isWanted = true;
    arrange.current?.(JSON.parse(shape)).then(
      (arrangement) => isWanted && takeIn(arrangement),
      (error) => {
        logFailure('The network map could not be arranged', error);
        setFailed(true);
      },
    );
    // An answer for a former shape that comes late must not replace a newer one.
    return () => {
      isWanted = false;
    };
  }, [shape]);

  // With another shape the old graph stays with its old arrangement, since new nodes would have no
  // place in it.
  const arranged = useMemo(
    () => latest && (latest.shape === shape ? { ...latest, graph } : latest),
    [latest, shape, graph],
  );
  return { ...(arranged && { arranged }), hasFailed };
}

const shapeOf = ({ nodes, edges }: MapGraph): Shape => ({
  nodes: nodes.map(({ id }) => id),
  edges: edges.map(({ id, source, target }) => ({ id, source, target })),
});
