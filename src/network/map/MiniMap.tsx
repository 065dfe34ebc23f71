import { memo, type PointerEvent } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { type Arrangement, boundsOf, type Point } from './arrangement';
import type { View } from './mapDrawing';
import type { MapGraph } from './mapRecords';
import './MiniMap.css';

interface MiniMapProps {
  graph: MapGraph;
  places: Arrangement['places'];
  view: View;
  onMove: (middle: Point) => void;
}

/** All of the map, with a frame around what is in view. */
export function MiniMap({ graph, places, view, onMove }: MiniMapProps) {
  const { left, top, width, height } = boundsOf(Object.values(places));

  function move(event: PointerEvent<SVGSVGElement>) {
    if (event.buttons === 0) return;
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
      <Thumbnail graph={graph} places={places} dot={Math.max(width / 40, height / 24)} />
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

interface ThumbnailProps extends Pick<MiniMapProps, 'graph' | 'places'> {
  dot: number;
}

/** Stays as it is while the view moves. */
const Thumbnail = memo(function Thumbnail({ graph, places, dot }: ThumbnailProps) {
  return (
    <>
      {graph.edges.map(({ id, source, target, status }) => {
        const [from, to] = [places[source], places[target]];
        return (
          from &&
          to && (
            <line
              key={id}
              className={classNames(status === 'OFFLINE' && 'tvx-mini-map__offline')}
              x1={from.x}
              y1={from.y}
              x2={to.x}
              y2={to.y}
            />
          )
        );
      })}
      {graph.nodes.map(({ id, status }) => {
        const place = places[id];
        return (
          place && (
            <rect
              key={id}
              className={classNames(status === 'OFFLINE' && 'tvx-mini-map__offline')}
              x={place.x - dot / 2}
              y={place.y - dot / 2}
              width={dot}
              height={dot}
            />
          )
        );
      })}
    </>
  );
});
