import { type Ref, type RefObject, useImperativeHandle, useState } from 'react';
import type { Alignment } from './inView';
import type { TableLayout } from './placeColumns';
import { revealCell } from './revealCell';
import type { useColumns } from './useColumns';

interface ScrollOptions {
  rowOptions?: { align?: Alignment };
  colOptions?: { align?: Alignment };
}

/** What the owner of a table can do with it, by its `ref`. */
export interface TableHandle {
  /** Both are counted from 0: the rows as they show, the columns with those that are hidden. */
  scrollTo(row?: number, column?: number, options?: ScrollOptions): void;
  /** Draws all cells anew, for those that read something besides their row. */
  invalidate(): void;
  /** Gives columns the widths back that they were declared with. */
  resetResizing(): void;
}

interface TableHandleOptions<Row> {
  ref: Ref<TableHandle> | undefined;
  area: RefObject<HTMLElement | null>;
  columns: ReturnType<typeof useColumns<Row>>;
  layout: TableLayout<Row>;
  titleRows: number;
  rowHeight: number;
}

/** Returns a number that changes whenever all cells are to be drawn anew. */
export function useTableHandle<Row>(options: TableHandleOptions<Row>): number {
  const [drawing, setDrawing] = useState(0);
  const { ref, area, columns, layout, titleRows, rowHeight } = options;
  useImperativeHandle(ref, () => ({
    scrollTo(row, column, { rowOptions, colOptions } = {}) {
      const id = column === undefined ? undefined : columns.columns[column]?.id;
      const place = {
        row: row === undefined ? 0 : row + titleRows + 1,
        column: layout.center.find((one) => one.column.id === id)?.index ?? 0,
      };
      const align = { row: rowOptions?.align, column: colOptions?.align };
      if (area.current) revealCell(area.current, place, { layout, titleRows, rowHeight, align });
    },
    invalidate: () => setDrawing((former) => former + 1),
    resetResizing: columns.resetResizing,
  }));
  return drawing;
}
