import { ColumnFilterControl } from './ColumnFilterControl';
import { ColumnTitle } from './ColumnTitle';
import { cellPart, rowPart } from './gridParts';
import type { Range } from './inView';
import type { TableLayout } from './placeColumns';
import { RowParts } from './RowParts';
import type { RowTable } from './useRows';

interface TableHeadProps<Row extends object> {
  table: RowTable<Row>;
  /** All of them, also those that no filter lets through. */
  data: readonly Row[];
  layout: TableLayout<Row>;
  range: Range;
  hasMultiSort: boolean;
  hasFilters: boolean;
}

/** The titles of the columns, and below them the filters. */
export function TableHead<Row extends object>({
  table,
  data,
  layout,
  range,
  hasMultiSort,
  hasFilters,
}: TableHeadProps<Row>) {
  return (
    <div className="tvx-table-head" style={{ width: layout.width }}>
      <div {...rowPart(1)} className="tvx-table-titles">
        <RowParts layout={layout} range={range}>
          {(place) => (
            <ColumnTitle
              key={place.column.id}
              place={place}
              table={table}
              hasMultiSort={hasMultiSort}
            />
          )}
        </RowParts>
      </div>
      {hasFilters && (
        <div {...rowPart(2)} className="tvx-table-filters">
          <RowParts layout={layout} range={range}>
            {(place) => {
              const { id, title, label = title } = place.column;
              return (
                <div key={id} {...cellPart(place)} className="tvx-table-filter">
                  <ColumnFilterControl
                    column={place.column}
                    rows={data}
                    title={label}
                    value={table.getColumn(id)?.getFilterValue()}
                    onChange={(value) => table.getColumn(id)?.setFilterValue(value)}
                  />
                </div>
              );
            }}
          </RowParts>
        </div>
      )}
    </div>
  );
}
