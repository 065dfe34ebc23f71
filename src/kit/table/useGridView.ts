import { useMemo, useRef } from 'react';
import { roomWithin } from '../roomWithin';
import type { Column } from './column';
import { columnsToDraw, firstColumnInView, lastColumnInView } from './inView';
import { placeColumns } from './placeColumns';
import { revealCell } from './revealCell';
import { useGridKeys } from './useGridKeys';
import { useSight } from './useSight';

/** As in the style sheet. */
const ROW = 50;
const DENSE_ROW = 34;
const STACKED_ROW = 76;

interface GridViewOptions<Row> {
  columns: readonly Column<Row>[];
  hasTicks: boolean;
  rows: readonly { id: string }[];
  /** Low rows, one line each. */
  isDense: boolean;
  /** Rows of titles and filters, which never scroll away. */
  titleRows: number;
}

/** Where the columns of a table stand, which of them are to be drawn, and which cell has the focus. */
export function useGridView<Row>({
  columns,
  hasTicks,
  rows,
  isDense,
  titleRows,
}: GridViewOptions<Row>) {
  const area = useRef<HTMLDivElement>(null);
  const width = useSight(area, roomWithin);
  const layout = useMemo(
    () => placeColumns(columns, { width, hasTicks, isDense }),
    [columns, width, hasTicks, isDense],
  );
  const oneLine = isDense ? DENSE_ROW : ROW;
  const rowHeight = layout.isStacked ? STACKED_ROW : oneLine;
  const first = useSight(area, (element) => firstColumnInView(layout, element));
  const last = useSight(area, (element) => lastColumnInView(layout, element));

  const size = { rows: rows.length + titleRows, columns: columns.length + (hasTicks ? 1 : 0) };
  const keys = useGridKeys({
    area,
    size,
    lines: { rows, titleRows, layout },
    rowHeight,
    reveal: (place) =>
      area.current && revealCell(area.current, place, { layout, titleRows, rowHeight }),
  });

  // The cell with the focus stays drawn, or the focus would go with it.
  const active = keys.place?.column;
  const drawnColumns = useMemo(() => {
    const near = columnsToDraw(layout, first, last);
    const kept = layout.center.find(({ index }) => index === active);
    return kept && !near.includes(kept) ? [...near, kept] : near;
  }, [layout, first, last, active]);

  return { area, layout, rowHeight, size, keys, drawnColumns };
}
