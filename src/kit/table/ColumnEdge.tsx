import type { KeyboardEvent, PointerEvent } from 'react';
import { edgePart } from './gridParts';
import { translate } from './table.texts';
import type { ColumnTools } from './useColumnTools';

interface ColumnEdgeProps<Row extends object> {
  title: string;
  width: number;
  /** The columns that it makes wider or narrower. */
  ids: readonly string[];
  tools: ColumnTools<Row>;
}

const steps: Record<string, number> = { ArrowLeft: -10, ArrowRight: 10 };

/** The right edge of a title, which is dragged to give the column another width. */
export function ColumnEdge<Row extends object>({ title, width, ids, tools }: ColumnEdgeProps<Row>) {
  function onKeyDown(event: KeyboardEvent) {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    tools.widen(ids, step);
  }
  function onPointerDown(event: PointerEvent<HTMLElement>) {
    event.stopPropagation();
    tools.startResizing(event, ids);
  }
  return (
    <span
      {...edgePart(translate('TABLE.COLUMN_WIDTH', { title }), width)}
      {...{ onKeyDown, onPointerDown }}
      className="tvx-table-edge"
    />
  );
}
