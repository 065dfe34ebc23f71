import { useEffect, useEffectEvent, useState } from 'react';
import { INTERNET, type MapFilterOptions, type MapGraph, type MapNode } from './mapRecords';
import { savedViewOf } from './savedViews';
import { useMapGraph } from './useMapGraph';
import { useMapOptions } from './useMapOptions';

/** The network with its end devices folded away, and what else the map shows. */
export function useFolding(siteId: number) {
  const saved = savedViewOf(siteId);
  const [expandedLeafs, setExpandedLeafs] = useState(saved.expandedLeafs);
  const [anchor, setAnchor] = useState(INTERNET);
  const [options, setOptions] = useMapOptions(siteId);
  const graph = useMapGraph(options, expandedLeafs);

  function expand(leafs: ReadonlySet<number>) {
    saved.expandedLeafs = leafs;
    setExpandedLeafs(leafs);
  }
  function changeOptions(changes: Partial<MapFilterOptions>) {
    // Groups that stayed unfolded would switch it off again at once.
    if (changes.collapse_leafs !== undefined) expand(new Set());
    setOptions(changes);
  }

  const isNothingFolded =
    options.collapse_leafs && graph.nodes.every(({ type }) => type !== 'CLUSTER');
  const stopFolding = useEffectEvent(() =>
    // Among so many devices marks don't help.
    changeOptions({
      collapse_leafs: false,
      highlight_important_devices: false,
      highlight_alerted_devices: false,
    }),
  );
  useEffect(() => {
    if (isNothingFolded) stopFolding();
  }, [isNothingFolded]);

  return {
    graph,
    options,
    changeOptions,
    isPartlyFolded: expandedLeafs.size > 0,
    /** What the person looks at while a group unfolds. */
    anchor,
    unfold({ id, leafs }: MapNode, { edges }: MapGraph) {
      setAnchor(edges.find(({ target }) => target === id)?.source ?? INTERNET);
      expand(new Set([...expandedLeafs, ...leafs]));
    },
  };
}
