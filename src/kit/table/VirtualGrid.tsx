import { useMemo, useRef } from 'react';
import { translate } from '@/platform/texts';
import { classNames } from '../htmlEnhancer';
import { LoadingBox } from '../LoadingBox';
import { Placeholder } from '../Placeholder';
import { gridPart } from './gridParts';
import { columnsToDraw, rowsToDraw } from './inView';
import { placeColumns } from './placeColumns';
import type { TableProps } from './Table';
import { TableHead } from './TableHead';
import { TableRow } from './TableRow';
import { type SortRule, useRows } from './useRows';
import { useSight } from './useSight';

const idOf = (row: object) => (row as { id: string | number }).id;
const noRows: never[] = [];
const unsorted: SortRule[] = [];

/** Titles, filters and rows in one area that scrolls both ways. */
export function VirtualGrid<Row extends object>({
  'aria-label': name,
  columns,
  data,
  rowId = idOf,
  initialSortBy = unsorted,
  hasMultiSort = false,
  isDense = false,
}: TableProps<Row>) {
  const area = useRef<HTMLDivElement>(null);
  const rowHeight = isDense ? 34 : 50;
  const table = useRows({ columns, data: data ?? noRows, rowId, initialSortBy });
  const { rows } = table.getRowModel();

  const sight = useSight(area, ({ top, left }) => ({
    top: top - (top % rowHeight),
    left: layout.center.findLast(({ start }) => start - layout.leftWidth <= left)?.start ?? 0,
  }));
  const layout = useMemo(() => placeColumns(columns, sight.width), [columns, sight.width]);
  const { left, width } = sight;
  const range = useMemo(() => columnsToDraw({ left, width }, layout.center), [left, width, layout]);
  const drawn = rowsToDraw(sight, { rowHeight, count: rows.length });
  const filters = table.state.columnFilters;
  const hasFilters = columns.some(({ filter }) => filter);
  const titleRows = hasFilters ? 2 : 1;

  return (
    <div
      ref={area}
      {...gridPart(name, rows.length + titleRows, columns.length)}
      aria-busy={!data}
      className={classNames('tvx-table', isDense && 'tvx-table--dense')}
    >
      <TableHead
        table={table}
        data={data ?? noRows}
        layout={layout}
        range={range}
        hasMultiSort={hasMultiSort}
        hasFilters={hasFilters}
      />
      <div
        data-testid="table-rows-container"
        className="tvx-table-rows"
        style={{ width: layout.width, height: rows.length * rowHeight }}
      >
        {rows.slice(drawn.first, drawn.last + 1).map((row, at) => (
          <TableRow
            key={row.id}
            row={row.original}
            index={drawn.first + at + titleRows + 1}
            top={(drawn.first + at) * rowHeight}
            layout={layout}
            range={range}
          />
        ))}
      </div>
      {!data && (
        <LoadingBox loading className="tvx-table-face" bottomText={translate('TABLE.LOADING')} />
      )}
      {data && rows.length === 0 && (
        <Placeholder
          role="status"
          iconName="search"
          className="tvx-table-face"
          title={translate('MONITORING_DASHBOARDS.WIDGETS.FILTERS_WITH_NO_RESULTS', {
            appliedFilters: filters.length,
          })}
          hint={translate('TABLE.FILTERS_STAY')}
        />
      )}
    </div>
  );
}
