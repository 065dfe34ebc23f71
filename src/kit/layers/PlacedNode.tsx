import { type HTMLAttributes, useLayoutEffect, useRef } from 'react';

interface PlacedNodeProps extends HTMLAttributes<HTMLDivElement> {
  node: HTMLElement;
}

/**
 * Shows an element that content is portalled into. The element may move from place to place and from
 * window to window, and the content keeps its state.
 */
export function PlacedNode({ node, ...props }: PlacedNodeProps) {
  const place = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    place.current?.append(node);
    return () => node.remove();
  }, [node]);
  return <div {...props} ref={place} />;
}
