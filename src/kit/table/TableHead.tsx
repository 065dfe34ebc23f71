/*
 * Draws the lines above the rows: groups where a column has one, then titles, then filters where
 * the table has them. Titles and filters both go through `RowParts`, which gets the layout and the
 * columns to draw. The filter values live in the table: each control reads its value from there
 * and writes it back, while the box for all shown rows reads and changes the selection.
 */
import { ColumnFilterControl } from './ColumnFilterControl';
import { ColumnTitle } from './ColumnTitle';
import { GroupTitles } from './GroupTitles';
import { cellPart, rowPart } from './gridParts';
import type { PlacedColumn, TableLayout } from './placeColumns';
import { RowParts } from './RowParts';
import { NoTickCell, TickCell } from './TickCell';
import { translate } from './table.texts';
import type { ColumnTools } from './useColumnTools';
import type { RowTable } from './useRows';
import type { RowSelection } from './useSelection';

interface TableHeadProps<Row extends object> {
  table: RowTable<Row>;
  selection: RowSelection<Row>;
  /** All of them, also those that no filter lets through. */
  data: readonly Row[];
  layout: TableLayout<Row>;
  /**
   * The columns to draw; `layout` holds every placed one.
   */
  columns: readonly PlacedColumn<Row>[];
  tools: ColumnTools<Row>;
  hasTicks: boolean;
  hasMultiSort: boolean;
  hasFilters: boolean;
}

/** The titles of the columns, and below them the filters. */
export function TableHead<Row extends object>({
  table,
  selection,
  data,
  layout,
  columns,
  tools,
  hasTicks,
  hasMultiSort,
  hasFilters,
}: TableHeadProps<Row>) {
  const places = [layout.left, layout.center, layout.right].flat();
  // Asks all placed columns instead of the drawn ones, so the line of groups doesn't come and go
  // with what is drawn.
  const hasGroups = places.some(({ column }) => column.group);
  const { titles, filters } = besideEachOther(layout, hasFilters);
  const tick = hasTicks && (
    <TickCell
      name={translate('TABLE.SELECT_ALL')}
      checked={selection.hasAllShown}
      indeterminate={selection.hasSomeShown}
      onChange={({ target }) => selection.toggleShown(target.checked)}
    />
  );
  return (
    <div className="tvx-table-head" style={{ width: layout.width }}>
      {hasGroups && <GroupTitles layout={layout} tools={tools} />}
      <div {...rowPart(1)} className="tvx-table-titles">
        <RowParts layout={titles} columns={columns} tick={tick}>
          {(place) => (
            <ColumnTitle
              key={place.column.id}
              place={place}
              table={table}
              tools={tools}
              hasMultiSort={hasMultiSort}
            />
          )}
        </RowParts>
      </div>
      {hasFilters && (
        <div {...rowPart(2)} className="tvx-table-filters">
          <RowParts layout={filters} columns={columns} tick={hasTicks && <NoTickCell />}>
            {(place) => {
              // A column without a `label` goes by its title.
              const { id, title, label = title } = place.column;
              return (
                <div key={id} {...cellPart(place)} className="tvx-table-filter">
                  <ColumnFilterControl
                    id={id}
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

/** In the line above the others, a column has its filter beside its title instead of below it. */
function besideEachOther<Row>(layout: TableLayout<Row>, hasFilters: boolean) {
  // In all other cases both lines share the layout as it is.
  if (!layout.isStacked || !hasFilters) return { titles: layout, filters: layout };
  // Splits the left columns that have a filter. One that starts at 100 and is 200 wide gets its
  // title at 100 and its filter at 200, each 100 wide; without a filter, the title keeps all 200.
  // The places are copies, because the rows go on using the undivided layout.
  const halves = (at: 0 | 1) =>
    layout.left.map((place) => {
      const width = place.column.filter ? place.width / 2 : place.width;
      return { ...place, start: place.start + at * width, width };
    });
  return { titles: { ...layout, left: halves(0) }, filters: { ...layout, left: halves(1) } };
}
