import type { ReactNode } from 'react';
import { translate } from '@/platform/texts';
import { Button } from '../Button';
import type { Column } from './column';
import { FilterBadges } from './FilterBadges';
import { useTableStateContext } from './tableTools';
import type { RowId, RowTable } from './useRows';

interface TableBarProps<Row extends object> {
  table: RowTable<Row>;
  columns: readonly Column<Row>[];
  selected?: readonly RowId[] | undefined;
  onSelect?: ((ids: RowId[]) => void) | undefined;
  actions?: ReactNode;
  tools?: ReactNode;
}

/** The line above the titles: what the rows are filtered by, and what can be done with the selected ones. */
export function TableBar<Row extends object>({
  table,
  columns,
  selected,
  onSelect,
  actions,
  tools,
}: TableBarProps<Row>) {
  const filters = table.state.columnFilters;
  const areToldOutside = useTableStateContext() !== null;
  // Where rows can be selected it is always there: the first tick must not move them.
  if (!selected && !tools && filters.length === 0) return null;
  const shown = table.getRowModel().rows.length;
  const all = table.getCoreRowModel().rows.length;
  return (
    <div className="tvx-table-bar">
      {tools}
      {!areToldOutside && (
        <FilterBadges
          columns={columns}
          filters={filters}
          onRemove={(id) => table.getColumn(id)?.setFilterValue(undefined)}
          onClear={() => table.setColumnFilters([])}
        />
      )}
      <small role="status">{translate('TABLE.ROWS', { shown, all })}</small>
      {selected && selected.length > 0 && (
        <div className="tvx-table-bar__selection">
          <b>{translate('TABLE.SELECTED', { count: selected.length })}</b>
          <Button height="small" onClick={() => onSelect?.([])}>
            {translate('CANCEL')}
          </Button>
          {actions}
        </div>
      )}
    </div>
  );
}
