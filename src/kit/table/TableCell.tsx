import { createContext, memo, type ReactNode } from 'react';
import { classNames } from '../htmlEnhancer';
import { Spinner } from '../Spinner';
import { textOf } from './column';
import { valuePart } from './gridParts';
import type { PlacedColumn } from './placeColumns';

interface TableCellProps<Row> {
  place: PlacedColumn<Row>;
  row: Row;
  /** It has the focus, or something in it. */
  isActive: boolean;
}

/** For what a cell offers only while somebody is at it. */
export const ActiveCellContext = createContext(false);

/** Most cells are texts: they cost one element, which matters while thousands of them scroll by. */
function Cell<Row>({ place, row, isActive }: TableCellProps<Row>) {
  const { cell, isFigure, gap } = place.column;
  const missing = gap?.(row);
  if (missing) {
    return (
      <div
        {...valuePart(place)}
        title={missing.text}
        className="tvx-table-cell tvx-table-cell--gap"
      >
        <span>
          {missing.isLoading && <Spinner Component="span" width={16} />}
          <span className="tvx-text-ellipsis">{missing.text}</span>
        </span>
      </div>
    );
  }
  const text = cell ? undefined : textOf(place.column, row) || '-';
  return (
    <div
      {...valuePart(place)}
      title={text}
      className={classNames(
        'tvx-table-cell',
        cell && 'tvx-table-cell--drawn',
        isFigure && 'tvx-table-cell--figure',
      )}
    >
      {cell ? (
        <ActiveCellContext value={isActive}>
          <DrawnCell cell={cell} row={row} />
        </ActiveCellContext>
      ) : (
        text
      )}
    </div>
  );
}

export const TableCell = memo(Cell) as <Row>(props: TableCellProps<Row>) => ReactNode;

interface DrawnCellProps<Row> {
  cell: (row: Row) => ReactNode;
  row: Row;
}

/** A text that is drawn after all ends like the others, with three dots. */
const DrawnCell = memo(<Row,>({ cell, row }: DrawnCellProps<Row>) => {
  const content = cell(row);
  if (typeof content !== 'string') return content;
  return (
    <span title={content} className="tvx-text-ellipsis">
      {content}
    </span>
  );
}) as <Row>(props: DrawnCellProps<Row>) => ReactNode;
