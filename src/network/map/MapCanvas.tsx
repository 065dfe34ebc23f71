import { type RefObject, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Arrangement } from './arrangement';
import { MiniMap } from './MiniMap';
import { createMapDrawing, type MapDrawing, type View } from './mapDrawing';
import { mapElements } from './mapElements';
import type { MapGraph } from './mapRecords';
import { NodeLabels } from './NodeLabels';
import type { MapMarks } from './nodeLook';
import { readColors } from './readColors';
import { ViewTools } from './ViewTools';
import './MapCanvas.css';

interface MapCanvasProps {
  graph: MapGraph;
  arrangement: Arrangement;
  marks: MapMarks;
  /** Where the map was left, and is left again. */
  saved: { view?: View };
  /** Takes the drawing, for what stands beside the map. */
  drawing: RefObject<MapDrawing | null>;
  /** The id of a node or a link; empty beside all of them. */
  onTap: (id: string) => void;
}

/** The drawn graph with the words of its nodes. */
export function MapCanvas({ graph, arrangement, marks, saved, drawing, onTap }: MapCanvasProps) {
  const container = useRef<HTMLDivElement>(null);
  const drawn = useRef<Arrangement>(null);
  const [view, setView] = useState<View>();
  const { places } = arrangement;

  const reach = useCallback((id: string) => drawing.current?.reveal(id), [drawing]);

  const tap = useEffectEvent((id: string, press: Event | undefined) => {
    // The words of a node are no part of the drawing, and links run below them.
    const words = press?.target instanceof Element ? press.target.closest('[data-node]') : null;
    onTap(words?.getAttribute('data-node') ?? id);
  });
  const follow = useEffectEvent((next: View) => {
    saved.view = next;
    setView(next);
  });
  const resize = useEffectEvent((map: MapDrawing) => {
    map.resize();
    // A panel that opens must not cover what it tells about.
    map.reveal(marks.selected);
  });
  const draw = useEffectEvent((map: MapDrawing) => {
    const isFirst = drawn.current === null;
    const isMoving = !isFirst && drawn.current !== arrangement;
    drawn.current = arrangement;
    map.show(mapElements(graph, arrangement, marks, readColors()), isMoving, saved.view);
    if (isFirst) follow(map.readView());
  });

  useEffect(() => {
    const element = container.current;
    if (!element) return;
    const map = createMapDrawing(element, {
      colors: readColors(),
      onTap: (id, press) => tap(id, press),
      onViewChange: (next) => follow(next),
    });
    drawing.current = map;
    const size = new ResizeObserver(() => resize(map));
    size.observe(element);
    return () => {
      size.disconnect();
      map.destroy();
      drawn.current = null;
    };
  }, [drawing]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it draws what these have become
  useEffect(() => {
    if (drawing.current) draw(drawing.current);
  }, [graph, arrangement, marks]);

  return (
    <>
      <div ref={container} id="tvx-network-map" className="tvx-network-map">
        {view && (
          <NodeLabels
            graph={graph}
            places={places}
            marks={marks}
            view={view}
            onPress={onTap}
            onReach={reach}
          />
        )}
      </div>
      <ViewTools getMap={() => drawing.current} />
      {view && (
        <MiniMap
          graph={graph}
          places={places}
          found={marks.found}
          view={view}
          onMove={(middle) => drawing.current?.moveTo(middle)}
        />
      )}
    </>
  );
}
