import { startTransition, useEffect, useEffectEvent, useMemo } from 'react';
import type { RowId, RowTable } from './useRows';

export type Ticked = 'ITEM' | 'ALL_ITEMS';

interface SelectionOptions<Row extends object> {
  table: RowTable<Row>;
  rowId: (row: Row) => RowId;
  /** Absent where nothing can be selected. */
  selected: readonly Row[] | undefined;
  onSelect: ((rows: Row[]) => void) | undefined;
  onTick: ((ticked: Ticked) => void) | undefined;
  canSelect: ((row: Row) => boolean) | undefined;
  /** The rows at hand are one page of many. */
  isServed: boolean;
  /** There was an answer, so rows that are missing have gone. */
  isLoaded: boolean;
}

const none: never[] = [];

/** The selected rows, those that a filter or another page hides among them. */
export function useSelection<Row extends object>({
  table,
  rowId,
  selected = none,
  onSelect,
  onTick,
  canSelect,
  isServed,
  isLoaded,
}: SelectionOptions<Row>) {
  const { rows } = table.getRowModel();
  const shown = useMemo(
    () => (canSelect ? rows.filter(({ original }) => canSelect(original)) : rows),
    [rows, canSelect],
  );
  const { rowsById } = table.getCoreRowModel();
  const ids = useMemo(() => new Set(selected.map((row) => String(rowId(row)))), [selected, rowId]);
  const shownCount = useMemo(
    () => (ids.size > 0 ? shown.filter(({ id }) => ids.has(id)).length : 0),
    [shown, ids],
  );

  // Who acts on the selection gets the rows as they are now.
  const renew = useEffectEvent(() => {
    const now = selected.flatMap((row) => {
      const known = rowsById[String(rowId(row))]?.original;
      if (known) return canSelect?.(known) === false ? [] : known;
      return isServed ? row : [];
    });
    if (now.length < selected.length || now.some((row, at) => row !== selected[at]))
      // The changed rows show first.
      startTransition(() => onSelect?.(now));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for other rows, too
  useEffect(() => {
    if (!isLoaded) return;
    // After the rows are painted: effects of a press run before that.
    const timer = setTimeout(renew);
    return () => clearTimeout(timer);
  }, [isLoaded, rowsById]);

  const without = (left: ReadonlySet<string>) =>
    selected.filter((row) => !left.has(String(rowId(row))));
  return {
    ids,
    count: ids.size,
    hiddenCount: ids.size - shownCount,
    hasAllShown: shownCount > 0 && shownCount === shown.length,
    hasSomeShown: shownCount > 0 && shownCount < shown.length,
    toggle({ id, original }: { id: string; original: Row }) {
      if (!ids.has(id)) onTick?.('ITEM');
      onSelect?.(ids.has(id) ? without(new Set([id])) : [...selected, original]);
    },
    toggleShown(isSelected: boolean) {
      if (isSelected) onTick?.('ALL_ITEMS');
      const others = without(new Set(shown.map(({ id }) => id)));
      onSelect?.(isSelected ? [...others, ...shown.map(({ original }) => original)] : others);
    },
    clear: () => onSelect?.([]),
  };
}

export type RowSelection<Row extends object> = ReturnType<typeof useSelection<Row>>;
