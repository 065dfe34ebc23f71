import { useMemo, useState } from 'react';
import type { Column } from './column';

/** What a person can change about a column, besides its place. */
export type ColumnLook = Pick<
  Column<never>,
  'id' | 'title' | 'label' | 'width' | 'isSized' | 'pinned'
>;

interface Arrangement {
  /** What it was made from: columns that are declared otherwise by now drop it. */
  declared: string;
  looks: ColumnLook[];
}

const describe = <Row>(columns: readonly Column<Row>[]) =>
  JSON.stringify(columns.map(({ id, title, width, pinned }) => [id, title, width, pinned]));

/** Gets the columns as they were before the change, too. Resolves with whether they were stored. */
export type StoreColumns<Row> = (
  columns: Column<Row>[],
  before: readonly Column<Row>[],
) => undefined | Promise<boolean>;

/** The declared columns as a person has arranged them. */
export function useColumns<Row>(
  declared: readonly Column<Row>[],
  onColumnsChange: StoreColumns<Row> | undefined,
  /** Off: chosen widths outlive other declarations. */
  autoResetResize = true,
) {
  const key = useMemo(() => describe(declared), [declared]);
  const [arrangement, setArrangement] = useState<Arrangement>();
  const [isRefused, setRefused] = useState(false);
  const made = arrangement?.declared === key ? arrangement : undefined;

  const columns = useMemo(() => {
    if (made) {
      const byId = new Map(declared.map((column) => [column.id, column]));
      return made.looks.map((look) => ({ ...(byId.get(look.id) as Column<Row>), ...look }));
    }
    const kept = autoResetResize ? undefined : arrangement?.looks.filter(({ isSized }) => isSized);
    if (!kept) return declared;
    return declared.map((column) => {
      const look = kept.find(({ id }) => id === column.id);
      return look ? { ...column, width: look.width, isSized: true } : column;
    });
  }, [declared, made, arrangement, autoResetResize]);
  const shown = useMemo(() => columns.filter(({ isVisible }) => isVisible !== false), [columns]);

  /** Shows them so; a drag does it with each step. */
  function arrange(next: readonly Column<Row>[]) {
    const looks = next.map(({ id, title, label, width, isSized, pinned }) => ({
      id,
      title,
      label,
      width,
      isSized,
      pinned,
    }));
    setArrangement({ declared: key, looks });
  }

  /** Shows them so, and puts back what was there before if they can't be stored. */
  async function store(next: Column<Row>[], before = columns) {
    arrange(next);
    setRefused(false);
    if ((await onColumnsChange?.(next, before)) === false) {
      setArrangement(arrangement);
      setRefused(true);
    }
  }

  function resetResizing() {
    const byId = new Map(declared.map((column) => [column.id, column]));
    arrange(
      columns.map((column) => {
        const { width, isSized } = byId.get(column.id) ?? {};
        return { ...column, width, isSized };
      }),
    );
  }

  return { columns, shown, isRefused, arrange, store, resetResizing };
}
