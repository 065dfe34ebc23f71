import { useState } from 'react';
import { INTERNET, type MapFilterOptions, type MapGraph, type MapNode } from './mapRecords';
import { savedViewOf } from './savedViews';
import { useMapOptions } from './useMapOptions';

/** Which end devices are folded away, and what else the map shows. */
export function useFolding(siteId: number) {
  const saved = savedViewOf(siteId);
  const [expandedLeafs, setExpandedLeafs] = useState(saved.expandedLeafs);
  const [anchor, setAnchor] = useState(INTERNET);
  const [options, setOptions] = useMapOptions();

  function expand(leafs: ReadonlySet<number>) {
    saved.expandedLeafs = leafs;
    setExpandedLeafs(leafs);
  }
  return {
    options,
    expandedLeafs,
    changeOptions(changes: Partial<MapFilterOptions>) {
      // Groups that stayed unfolded would switch it off again at once.
      if (changes.collapse_leafs !== undefined) expand(new Set());
      setOptions(changes);
    },
    /** What the person looks at while a group unfolds. */
    anchor,
    unfold({ id, leafs }: MapNode, { nodes, edges }: MapGraph) {
      setAnchor(edges.find(({ target }) => target === id)?.source ?? INTERNET);
      if (nodes.some((node) => node.type === 'CLUSTER' && node.id !== id)) {
        return expand(new Set([...expandedLeafs, ...leafs]));
      }
      // That was the last one: nothing is folded any more, and among so many devices marks don't help.
      expand(new Set());
      setOptions({
        collapse_leafs: false,
        highlight_important_devices: false,
        highlight_alerted_devices: false,
      });
    },
  };
}
