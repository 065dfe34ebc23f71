import { classNames } from '../htmlEnhancer';
import { titlePart } from './gridParts';
import { HeaderSortBox } from './HeaderSortBox';
import type { PlacedColumn } from './placeColumns';
import type { RowTable } from './useRows';

interface ColumnTitleProps<Row extends object> {
  place: PlacedColumn<Row>;
  table: RowTable<Row>;
  hasMultiSort: boolean;
}

export function ColumnTitle<Row extends object>({
  place,
  table,
  hasMultiSort,
}: ColumnTitleProps<Row>) {
  const { id, title, isFigure } = place.column;
  const column = table.getColumn(id);
  const sorted = column?.getIsSorted() ?? false;
  const isRanked = hasMultiSort && table.state.sorting.length > 1;
  return (
    <div
      {...titlePart(place, sorted)}
      title={title}
      className={classNames('tvx-table-title', isFigure && 'tvx-table-title--figure')}
    >
      {column?.getCanSort() ? (
        <HeaderSortBox
          title={title}
          sorted={sorted}
          rank={isRanked ? column.getSortIndex() + 1 : undefined}
          onClick={({ shiftKey }) => column.toggleSorting(undefined, hasMultiSort && shiftKey)}
        />
      ) : (
        <span className="tvx-text-ellipsis">{title}</span>
      )}
    </div>
  );
}
