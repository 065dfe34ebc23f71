/*
 * Draws the strip over the grid from the table and selection it is given, and has no state of its
 * own. It first works out whether there is a reason for a strip and otherwise draws nothing.
 * Removing a badge sets the filter on the table itself, whose new rows then come back through the
 * props. Inside a table state context the badges are left out.
 */
import type { ReactNode } from 'react';
import { Button } from '../Button';
import { Spinner } from '../Spinner';
import { SvgIcon } from '../SvgIcon';
import type { Column } from './column';
import { FilterBadges } from './FilterBadges';
import { translate } from './table.texts';
import { useTableStateContext } from './tableTools';
import type { RowTable } from './useRows';
import type { RowSelection } from './useSelection';

interface TableBarProps<Row extends object> {
  table: RowTable<Row>;
  columns: readonly Column<Row>[];
  selection: RowSelection<Row>;
  hasTicks: boolean;
  /** Absent until the first answer is there. */
  data: readonly Row[] | undefined;
  /**
   * Where given, it replaces both numbers of the status: a count of 500 is told as 500 of 500,
   * however many rows are at hand.
   */
  count?: number | undefined;
  isBusy?: boolean | undefined;
  hasFailed?: boolean | undefined;
  areFiltersFolded?: boolean | undefined;
  onTryAgain?: (() => void) | undefined;
  actions?: ReactNode;
  tools?: ReactNode;
}

/** The line above the titles: what the rows are filtered by, and what can be done with the selected ones. */
export function TableBar<Row extends object>(props: TableBarProps<Row>) {
  const { table, columns, selection, data, isBusy, tools } = props;
  const filters = table.state.columnFilters;
  // Only the presence of the context matters here, not what it holds.
  const areToldOutside = useTableStateContext() !== null;
  // Needs rows that are still shown. A failure without data is not told in this strip.
  const isOutdated = Boolean(data && props.hasFailed);
  // The first tick and the first letter of a filter must not move what is below.
  const hasFilters = props.areFiltersFolded
    ? filters.length > 0
    : columns.some(({ filter }) => filter) && !areToldOutside;
  // Being busy is no reason on its own, so a table without ticks, tools, filters or old rows has
  // no strip while it loads either.
  if (!props.hasTicks && !tools && !hasFilters && !isOutdated) return null;
  const all = props.count ?? data?.length;
  // Without a count this is what the filters leave, against the full data in all: three rows with
  // none left are told as 0 of 3.
  const shown = props.count ?? table.getRowModel().rows.length;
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
      <small role="status">
        {isBusy && <Spinner Component="span" width={14} />}
        {isBusy ? translate('TABLE.LOADING') : data && translate('TABLE.ROWS', { shown, all })}
      </small>
      {isOutdated && (
        <div role="alert" className="tvx-table-bar__outdated">
          <SvgIcon iconName="alert" size={1} />
          {translate('TABLE.NOT_RENEWED')}
          {props.onTryAgain && (
            <Button type="navigation" variant="positive" height="small" onClick={props.onTryAgain}>
              {translate('TABLE.TRY_AGAIN')}
            </Button>
          )}
        </div>
      )}
      {props.hasTicks && (
        <div className="tvx-table-bar__selection">
          <b role="status">
            {selection.count > 0 &&
              translate('TABLE.SELECTED', {
                count: selection.count,
                hidden: selection.hiddenCount,
              })}
          </b>
          {selection.count > 0 && (
            <>
              <Button height="small" onClick={selection.clear}>
                {translate('CANCEL')}
              </Button>
              {props.actions}
            </>
          )}
        </div>
      )}
    </div>
  );
}
