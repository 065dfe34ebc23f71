/*
 * Draws the whole arrangement as a small SVG and lets a held pointer move the main view. The
 * viewBox spans the bounds of all places, so links, dots and frame are given in the drawing's own
 * coordinates and the browser scales them. The frame alone follows the view; the rest is a
 * memoised part that depends on the graph, the places, the search result and the dot size.
 */
import { memo, type PointerEvent } from 'react';
import { type Arrangement, boundsOf, type Point } from './arrangement';
import type { View } from './mapDrawing';
import type { MapGraph } from './mapRecords';
import { type MapMarks, searchResultOf } from './nodeLook';
import './MiniMap.css';

interface MiniMapProps {
  graph: MapGraph;
  places: Arrangement['places'];
  found: MapMarks['found'];
  /**
   * Pan and size are in screen pixels, so the frame divides them by the zoom: a pan.x of -200 at
   * zoom 2 puts its left edge at 100 in the drawing.
   */
  view: View;
  onMove: (middle: Point) => void;
}

/** All of the map, with a frame around what is in view. */
export function MiniMap({ graph, places, found, view, onMove }: MiniMapProps) {
  const { left, top, width, height } = boundsOf(Object.values(places));

  function move(event: PointerEvent<SVGSVGElement>) {
    // Pointer moves also arrive while a mouse merely hovers; no button is down then, and the view
    // must stay where it is.
    if (event.buttons === 0) return;
    // The inverse of the screen matrix turns the pointer's position into a point of the drawing,
    // whatever size the SVG has on the page.
    const toDrawing = event.currentTarget.getScreenCTM()?.inverse();
    const { x, y } = new DOMPoint(event.clientX, event.clientY).matrixTransform(toDrawing);
    onMove({ x, y });
  }
  return (
    <svg
      id="tvx-mini-map-container"
      className="tvx-mini-map"
      viewBox={`${left} ${top} ${width} ${height}`}
      aria-hidden
      onPointerDown={move}
      onPointerMove={move}
    >
      <Thumbnail
        graph={graph}
        places={places}
        found={found}
        dot={Math.max(width / 40, height / 24)}
      />
      <rect
        className="tvx-mini-map__view"
        x={-view.pan.x / view.zoom}
        y={-view.pan.y / view.zoom}
        width={view.width / view.zoom}
        height={view.height / view.zoom}
      />
    </svg>
  );
}

interface ThumbnailProps extends Pick<MiniMapProps, 'graph' | 'places' | 'found'> {
  /**
   * Side of a node's square in drawing units. It grows with the map to stay visible: 4000 by 1200
   * gives the larger of 100 and 50, so 100.
   */
  dot: number;
}

/** Stays as it is while the view moves. One shape for all of a kind: there may be thousands. */
const Thumbnail = memo(function Thumbnail({ graph, places, found, dot }: ThumbnailProps) {
  const lines = { ONLINE: '', OFFLINE: '' };
  for (const { source, target, status } of graph.edges) {
    // An edge is drawn only if both of its ends have a place.
    const [from, to] = [places[source], places[target]];
    if (from && to) lines[status] += `M${from.x} ${from.y}L${to.x} ${to.y}`;
  }
  const dots = { ONLINE: '', OFFLINE: '', FOUND: '' };
  for (const node of graph.nodes) {
    const place = places[node.id];
    if (!place) continue;
    // Being found outranks the status: an offline match goes into the FOUND path and not into the
    // offline one as well.
    const isFound = searchResultOf(node, found) === 'RESULT';
    dots[isFound ? 'FOUND' : node.status] +=
      `M${place.x - dot / 2} ${place.y - dot / 2}h${dot}v${dot}h${-dot}z`;
  }
  return (
    <>
      <path className="tvx-mini-map__links" d={lines.ONLINE} />
      <path className="tvx-mini-map__links tvx-mini-map__offline" d={lines.OFFLINE} />
      <path d={dots.ONLINE} />
      <path className="tvx-mini-map__offline" d={dots.OFFLINE} />
      <path className="tvx-mini-map__found" d={dots.FOUND} />
    </>
  );
});
