import { memo } from 'react';
import type { Arrangement, Point } from './arrangement';
import { LEGIBLE, type View } from './mapDrawing';
import type { MapGraph } from './mapRecords';
import { NodeLabel } from './NodeLabel';
import { type MapMarks, searchResultOf } from './nodeLook';

interface NodeLabelsProps {
  graph: MapGraph;
  places: Arrangement['places'];
  marks: MapMarks;
  view: View;
  onPress: (id: string) => void;
  /** Somebody has come to it by keyboard. */
  onReach: (id: string) => void;
}

/** In steps of this size the words come and go: following each movement would draw them all the time. */
const STEP = 300;

/** The words move with the drawing; those far out of sight are left out. */
export function NodeLabels({ view, ...props }: NodeLabelsProps) {
  const { zoom, pan } = view;
  const left = Math.floor(-pan.x / zoom / STEP);
  const top = Math.floor(-pan.y / zoom / STEP);
  const width = Math.ceil(view.width / zoom / STEP) + 1;
  const height = Math.ceil(view.height / zoom / STEP) + 1;
  return (
    <div
      className="tvx-node-labels"
      style={{ transform: `translate(${pan.x}px, ${pan.y}px) scale(${zoom})` }}
    >
      {zoom >= LEGIBLE && (
        <LabelsInSight {...props} left={left} top={top} width={width} height={height} />
      )}
    </div>
  );
}

interface InSight extends Omit<NodeLabelsProps, 'view'> {
  left: number;
  top: number;
  width: number;
  height: number;
}

const LabelsInSight = memo(function LabelsInSight(props: InSight) {
  const { graph, places, marks, left, top, width, height, onPress, onReach } = props;
  const isInSight = ({ x, y }: Point) =>
    x > (left - 1) * STEP &&
    x < (left + width + 1) * STEP &&
    y > (top - 1) * STEP &&
    y < (top + height + 1) * STEP;
  return graph.nodes.map((node) => {
    const place = places[node.id];
    if (!place || !isInSight(place)) return null;
    return (
      <NodeLabel
        key={node.id}
        node={node}
        place={place}
        isSelected={node.id === marks.selected}
        options={marks.options}
        searchResult={searchResultOf(node, marks.found)}
        onPress={onPress}
        onReach={onReach}
      />
    );
  });
});
