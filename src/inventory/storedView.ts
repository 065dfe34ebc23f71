/*
 * Keeps in localStorage how each person last left each inventory table. The choice of a tile or a
 * saved filter has two entries of its own, while filters, sorting, widths and the order of columns
 * share one object under `columns`. Both functions that write this object read it afresh and
 * spread the old state of a column first, so storing a view keeps the widths and storing an
 * arrangement keeps the filters. The order of its keys is the order of the columns.
 */
import type { ListView } from '@/components/table/useServedList';
import type { Column } from '@/kit/table/column';
import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';

export type InventoryEntity = 'agent' | 'device' | 'organization';

/** What a table is narrowed by as a whole: one or the other, never both. */
export type Choice =
  { tile: string; savedFilter?: undefined } | { tile?: undefined; savedFilter: number };

/**
 * The person is looked up at each call, so another user gets other entries at once: user 7 has
 * `tarvex.inventory.agent.columns.7`.
 */
const keyOf = (entity: InventoryEntity, part: string) =>
  `tarvex.inventory.${entity}.${part}.${inject('userService').getUser().id}`;

/**
 * A saved filter wins if both entries exist. Nothing stored, 0 or a text that is no number is
 * falsy after `Number`, and the tile is tried next.
 */
export function readChoice(entity: InventoryEntity): Choice | undefined {
  const read = (part: string) => $localStorage.get(keyOf(entity, part), undefined, true);
  const savedFilter = Number(read('selectedCustomFilterId'));
  if (savedFilter) return { savedFilter };
  const tile = read('selectedTileId');
  return tile ? { tile } : undefined;
}

/**
 * Goes through both parts each time, so that storing one removes the other; without a choice both
 * are removed.
 */
export function storeChoice(entity: InventoryEntity, choice?: Choice): void {
  const parts = { selectedCustomFilterId: choice?.savedFilter, selectedTileId: choice?.tile };
  for (const [part, id] of Object.entries(parts)) {
    if (id === undefined) $localStorage.remove(keyOf(entity, part), true);
    else $localStorage.set(keyOf(entity, part), id, true);
  }
}

/**
 * `storeView` sets the first three, `storeArrangement` the width; each must leave the other's
 * fields as they are.
 */
interface ColumnState {
  filterValue?: unknown;
  isSorted?: boolean;
  isSortedDesc?: boolean;
  width?: number | undefined;
}

/**
 * Keys are column ids, and their order carries meaning. An id that looks like a whole number would
 * break it, since JavaScript lists such keys first.
 */
type ColumnStates = Record<string, ColumnState | undefined>;

const COLUMNS = 'columns';

/**
 * `Object` turns null, a text or a number into an object, so looking up a column in a damaged
 * entry finds nothing instead of throwing.
 */
const readStates = (entity: InventoryEntity): ColumnStates =>
  Object($localStorage.getObject<unknown>(keyOf(entity, COLUMNS), {}, true));

/** What this person filtered and sorted by last. */
export function readView(
  entity: InventoryEntity,
  columns: readonly Pick<Column<never>, 'id'>[],
): Partial<ListView> {
  const states = readStates(entity);
  const known = columns.flatMap(({ id }) => {
    const state = states[id];
    return state ? [{ ...state, id }] : [];
  });
  // At most one rule comes back, the first sorted column in the order of `columns`. Without one,
  // `sortBy` is left out altogether.
  const sorted = known.find(({ isSorted }) => isSorted);
  return {
    filters: known.flatMap(({ id, filterValue }) =>
      filterValue === undefined || filterValue === null ? [] : [{ id, value: filterValue }],
    ),
    ...(sorted && { sortBy: [{ id: sorted.id, desc: sorted.isSortedDesc === true }] }),
  };
}

export function storeView(
  entity: InventoryEntity,
  columns: readonly Pick<Column<never>, 'id'>[],
  { filters = [], sortBy = [] }: Partial<ListView>,
): void {
  const states = readStates(entity);
  // Goes through all given columns, not only those with a rule, so a filter or a sorting that is
  // gone is cleared. Columns that are stored but not given stay untouched.
  for (const { id } of columns) {
    const sorted = sortBy.find((rule) => rule.id === id);
    states[id] = {
      ...states[id],
      filterValue: filters.find((rule) => rule.id === id)?.value,
      isSorted: sorted !== undefined,
      isSortedDesc: sorted?.desc ?? false,
    };
  }
  $localStorage.setObject(keyOf(entity, COLUMNS), states, true);
}

/** In the order of the stored entries; columns that are not among them come last. */
function inPlace<Listed extends { id: string }>(
  states: ColumnStates,
  columns: readonly Listed[],
): Listed[] {
  // With `status, name` stored, the columns `name, model, status` rank 1, 2, 0 and become `status,
  // name, model`. Sorting is stable, so several unknown columns keep their declared order.
  const order = Object.keys(states);
  const rank = ({ id }: Listed) => (order.includes(id) ? order.indexOf(id) : order.length);
  return columns.toSorted((one, other) => rank(one) - rank(other));
}

/** The columns as this person has arranged them. */
export function arranged<Listed extends Column<never>>(
  entity: InventoryEntity,
  columns: readonly Listed[],
): Listed[] {
  const states = readStates(entity);
  const looks = columns.map((column) => {
    const { width } = states[column.id] ?? {};
    // Without a width of its own a column stays the same object and is not marked as sized, so it
    // follows the declared width if that changes.
    if (typeof width !== 'number' || width === column.width) return column;
    const { minWidth = 0, maxWidth = Number.POSITIVE_INFINITY } = column;
    return { ...column, width: Math.min(Math.max(width, minWidth), maxWidth), isSized: true };
  });
  return inPlace(states, looks);
}

export type ArrangedColumn = Pick<Column<never>, 'id' | 'width' | 'isSized'>;

/** What was not changed stays as it is stored: another tab may have given it another width or place meanwhile. */
export function storeArrangement(
  entity: InventoryEntity,
  columns: readonly ArrangedColumn[],
  before: readonly ArrangedColumn[],
): void {
  const states = readStates(entity);
  // Compares ids place by place; a change of width alone doesn't count as a move. If nothing
  // moved, the stored order is used instead of this tab's.
  const isMoved = before.some(({ id }, place) => columns[place]?.id !== id);
  const own = (isMoved ? columns : inPlace(states, columns)).map(({ id, width, isSized }) => {
    // A width equal to the one before was not touched here, so the stored one wins: with 200
    // before and after and 300 stored, 300 stays. Otherwise the new width is kept only if
    // `isSized`; undefined means the declared one.
    const isSame = width === before.find((column) => column.id === id)?.width;
    const stored = isSame ? states[id]?.width : undefined;
    return [id, { ...states[id], width: stored ?? (isSized ? width : undefined) }];
  });
  // The shown columns go first, as their keys set the order; entries of columns that are not shown
  // follow with their filters and widths intact.
  $localStorage.setObject(
    keyOf(entity, COLUMNS),
    { ...Object.fromEntries(own), ...without(states, columns) },
    true,
  );
}

const without = (states: ColumnStates, columns: readonly { id: string }[]) =>
  Object.fromEntries(
    Object.entries(states).filter(([id]) => !columns.some((column) => column.id === id)),
  );
