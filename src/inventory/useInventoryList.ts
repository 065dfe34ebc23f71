import { useEffect, useMemo, useState } from 'react';
import type { Question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import type { ServedColumn } from '@/components/table/ServedTable';
import { type ListPage, type ListView, useServedList } from '@/components/table/useServedList';
import { customFilters } from '@/requests/search/customFilters';
import type { Rule } from '@/requests/search/rule';
import { filtersOf } from './rules/savedRule';
import type { ColumnRule } from './searchColumn';
import {
  type ArrangedColumn,
  arranged,
  type Choice,
  type InventoryEntity,
  readChoice,
  readView,
  storeArrangement,
  storeChoice,
  storeView,
} from './storedView';
import type { Tile } from './tile';
import { trackInTable } from './tracking';
import { useNames } from './useNames';

/** Where there are saved filters, columns can show them. */
type ListedColumn<Row> = ServedColumn<Row> & Partial<Pick<ColumnRule, 'fromRule'>>;

interface InventoryListOptions<Row> {
  entity: InventoryEntity;
  columns: readonly ListedColumn<Row>[];
  tiles: Readonly<Record<string, Tile>>;
  /** What a person sees first. */
  initial: Partial<ListView>;
  search: (view: ListView, saved?: Rule) => Question<ListPage<Row>>;
}

/**
 * A table of the inventory. A tile, a saved filter, or what a person filters by hand: one of them holds,
 * and what holds is there again after a reload, as are the order and the widths of columns.
 */
export function useInventoryList<Row extends object>({
  entity,
  columns: declared,
  tiles,
  initial,
  search,
}: InventoryListOptions<Row>) {
  const columns = useMemo(() => arranged(entity, declared), [entity, declared]);
  const [own, setOwn] = useState(() => readView(entity, declared));
  const [choice, setChoice] = useState(() => readChoice(entity));

  const names = useNames();
  const { answer: saved, hasFailed, askAgain } = useAnswer(customFilters());
  const wanted = choice?.savedFilter;
  const savedFilter = saved?.find(({ id }) => id === wanted);
  const isWaiting = wanted !== undefined && !saved;
  const isGone = wanted !== undefined && saved !== undefined && !savedFilter;
  useEffect(() => {
    if (!isGone) return;
    setChoice(undefined);
    storeChoice(entity);
  }, [isGone, entity]);

  const tile = Object.values(tiles).find(({ keyId }) => keyId === choice?.tile);
  const rule = savedFilter?.rule_filter;
  const filters = useMemo(
    () => tile?.filters ?? (rule ? filtersOf(rule, declared, names) : own.filters),
    [tile, rule, declared, names, own.filters],
  );
  const view = { ...own, filters };

  function keep(next: Partial<ListView>) {
    setOwn(next);
    storeView(entity, declared, next);
  }

  function change(next: Partial<ListView>) {
    if (next.text && next.text !== view.text) trackInTable('SEARCH_TYPING');
    if (JSON.stringify(next.filters) !== JSON.stringify(filters)) trackInTable('FILTER');
    const isByHand = rulesOf(next) !== rulesOf(view);
    // Another page, or words to search for, end neither a tile nor a saved filter.
    if (!isByHand) return setOwn({ ...next, filters: own.filters });
    setChoice(undefined);
    storeChoice(entity);
    keep(next);
  }

  const list = useServedList(
    // Columns may not show all that a saved filter says.
    (asked) => (isWaiting ? undefined : search(rule ? { ...asked, filters: [] } : asked, rule)),
    { view: [view, change], initial },
  );

  return {
    list: isWaiting ? { ...list, rows: undefined, isBusy: !hasFailed, hasFailed, askAgain } : list,
    columns,
    onColumnsChange(next: readonly ArrangedColumn[], before: readonly ArrangedColumn[]) {
      storeArrangement(entity, next, before);
      return undefined;
    },
    tile,
    savedFilter,
    /** Without a choice all rows show again. */
    choose(next?: Choice) {
      setChoice(next);
      storeChoice(entity, next);
      keep({ ...(own.sortBy && { sortBy: own.sortBy }), filters: [] });
      // Two saved filters may look the same above the table, and select other rows.
      list.select([]);
    },
  };
}

const rulesOf = ({ filters, sortBy }: Partial<ListView>) => JSON.stringify([filters, sortBy]);
