import { useMemo, useRef } from 'react';
import type { Column } from './column';
import { columnsToDraw, rowsToDraw } from './inView';
import { placeColumns } from './placeColumns';
import { revealCell } from './revealCell';
import { useGridKeys } from './useGridKeys';
import { useSight } from './useSight';

interface GridViewOptions<Row> {
  columns: readonly Column<Row>[];
  isSized: boolean;
  hasTicks: boolean;
  rowCount: number;
  rowHeight: number;
  /** Rows of titles and filters, which never scroll away. */
  titleRows: number;
}

/** What of a table has to be drawn: what is near the view, and the cell with the focus. */
export function useGridView<Row>({
  columns,
  isSized,
  hasTicks,
  rowCount,
  rowHeight,
  titleRows,
}: GridViewOptions<Row>) {
  const area = useRef<HTMLDivElement>(null);
  const { top, left, width, height } = useSight(area, (at) => ({
    top: at.top - (at.top % rowHeight),
    left: layout.center.findLast(({ start }) => start - layout.leftWidth <= at.left)?.start ?? 0,
  }));
  const layout = useMemo(
    () => placeColumns(columns, { width, hasTicks, isSized }),
    [columns, width, hasTicks, isSized],
  );

  const size = { rows: rowCount + titleRows, columns: columns.length + (hasTicks ? 1 : 0) };
  const keys = useGridKeys({
    area,
    size,
    page: Math.max(Math.floor(height / rowHeight) - titleRows, 1),
    reveal: (place) =>
      area.current && revealCell(area.current, place, { layout, titleRows, rowHeight }),
  });

  const activeColumn = keys.place?.column;
  const drawnColumns = useMemo(() => {
    const near = new Set(columnsToDraw({ start: left, size: width }, layout.center));
    return layout.center.filter(({ index }, at) => near.has(at) || index === activeColumn);
  }, [left, width, layout, activeColumn]);

  const activeRow = (keys.place?.row ?? 0) - titleRows - 1;
  const drawnRows = new Set(rowsToDraw({ start: top, size: height }, rowHeight, rowCount));
  if (activeRow >= 0 && activeRow < rowCount) drawnRows.add(activeRow);

  return { area, layout, size, keys, drawnColumns, drawnRows, activeRow, activeColumn };
}
