import { useEffect, useRef } from 'react';
import type { MapGraph, MapNode } from './mapRecords';

/**
 * A group that unfolds takes its label along, and with it the focus: one of its devices gets it. Returns
 * what tells of such a group. Labels also go when the map is moved, and then none may pull it back.
 */
export function useFocusInGroup(drawn: MapGraph | undefined): (group: MapNode) => void {
  const unfolding = useRef<MapNode>(undefined);
  useEffect(() => {
    const group = unfolding.current;
    if (!group || drawn?.nodes.some(({ id }) => id === group.id)) return;
    unfolding.current = undefined;
    if (document.activeElement !== document.body) return;
    // The map moves to what has the focus, and draws new devices with the next frame.
    requestAnimationFrame(() => {
      const labels = [...document.querySelectorAll<HTMLElement>('[data-node]')];
      labels.find(({ dataset }) => group.leafs.includes(Number(dataset.node)))?.focus();
    });
  }, [drawn]);
  return (group) => {
    unfolding.current = group;
  };
}
