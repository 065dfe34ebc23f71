import type { PointerEvent } from 'react';
import { changeColumn, moveColumn, resizeColumns } from './arrangeColumns';
import type { Column } from './column';
import type { ColumnAction } from './DropdownEditColumn';
import { followPointer } from './followPointer';
import type { TableLayout } from './placeColumns';
import { useColumnMoving } from './useColumnMoving';
import type { ColumnLook, useColumns } from './useColumns';
import type { RowTable } from './useRows';

interface ColumnToolsOptions<Row extends object> {
  columns: ReturnType<typeof useColumns<Row>>;
  table: RowTable<Row>;
  layout: TableLayout<Row>;
  columnActions: readonly ColumnAction[];
  isDragEnabled: boolean;
}

/** All that the title of a column can do to it. */
export function useColumnTools<Row extends object>({
  columns: { columns, shown, arrange, store },
  table,
  layout,
  columnActions,
  isDragEnabled,
}: ColumnToolsOptions<Row>) {
  const { drop, start: startMoving } = useColumnMoving((id, target) =>
    store(moveColumn(columns, id, target)),
  );

  /** In a line of their own columns share its width, whatever theirs is. */
  const sizedPlaces = [layout.isStacked ? [] : layout.left, layout.center, layout.right].flat();

  /** As wide as they are drawn, which may be more than was asked for. */
  function drawnColumns(): Column<Row>[] {
    const widths = new Map(sizedPlaces.map(({ column, width }) => [column.id, width]));
    return columns.map((column) => {
      const width = widths.get(column.id);
      return width === undefined ? column : { ...column, width, isSized: true };
    });
  }

  return {
    actions: columnActions,
    drop,
    isLast: shown.length === 1,
    startMoving: isDragEnabled ? startMoving : undefined,
    canResize: (ids: readonly string[]) =>
      sizedPlaces.some(({ column }) => ids.includes(column.id) && !column.disableResizing),
    startResizing(press: PointerEvent<HTMLElement>, ids: readonly string[]) {
      const before = drawnColumns();
      let now = before;
      followPointer(press, {
        onMove(distance) {
          now = resizeColumns(before, ids, distance);
          arrange(now);
        },
        onEnd: (isReleased) => (isReleased ? store(now, before) : arrange(columns)),
      });
    },
    widen(ids: readonly string[], by: number) {
      const before = drawnColumns();
      store(resizeColumns(before, ids, by), before);
    },
    /** Moves a column by one place, for the keyboard. */
    shift(id: string, by: 1 | -1) {
      const target = shown[shown.findIndex((column) => column.id === id) + by];
      const side = by > 0 ? 'after' : 'before';
      if (isDragEnabled && target) store(moveColumn(columns, id, { id: target.id, side }));
    },
    change: (id: string, change: Partial<ColumnLook>) => store(changeColumn(columns, id, change)),
    remove(id: string) {
      // Nobody would see why rows are missing, or what order they have.
      table.getColumn(id)?.setFilterValue(undefined);
      table.getColumn(id)?.clearSorting();
      store(columns.filter((column) => column.id !== id));
    },
  };
}

export type ColumnTools<Row extends object> = ReturnType<typeof useColumnTools<Row>>;
