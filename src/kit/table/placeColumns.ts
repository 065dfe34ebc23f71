import type { Column } from './column';

const DEFAULT_WIDTH = 150;
/** Pinned columns leave at least this share of a narrow table to the others. */
const ROOM_TO_SCROLL = 0.4;

export interface PlacedColumn<Row> {
  column: Column<Row>;
  /** Counted from 1, as screen readers do. */
  index: number;
  /** Pixels from the left edge of the row, or of the pinned part that it belongs to. */
  start: number;
  width: number;
}

export interface TableLayout<Row> {
  left: PlacedColumn<Row>[];
  center: PlacedColumn<Row>[];
  right: PlacedColumn<Row>[];
  leftWidth: number;
  rightWidth: number;
  width: number;
}

type SizedColumn<Row> = Pick<PlacedColumn<Row>, 'column' | 'width'>;

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Gives every column its place in a table of that width. */
export function placeColumns<Row>(columns: readonly Column<Row>[], room: number): TableLayout<Row> {
  const sized = shareRoom(columns, room);
  const pinnedWidth = sum(sized.map(({ column, width }) => (column.pinned ? width : 0)));
  const pins = pinnedWidth <= room * (1 - ROOM_TO_SCROLL);
  const [left, center, right] = (['left', undefined, 'right'] as const).map((edge) =>
    sized.filter(({ column }) => (pins ? column.pinned : undefined) === edge),
  ) as [SizedColumn<Row>[], SizedColumn<Row>[], SizedColumn<Row>[]];
  const leftWidth = sum(left.map(({ width }) => width));
  return {
    left: lineUp(left, 0, 0),
    center: lineUp(center, left.length, leftWidth),
    right: lineUp(right, left.length + center.length, 0),
    leftWidth,
    rightWidth: sum(right.map(({ width }) => width)),
    width: sum(sized.map(({ width }) => width)),
  };
}

function lineUp<Row>(columns: SizedColumn<Row>[], before: number, from: number) {
  let start = from;
  return columns.map(({ column, width }, at): PlacedColumn<Row> => {
    const place = { column, width, start, index: before + at + 1 };
    start += width;
    return place;
  });
}

/** Columns that hold a value grow in proportion until the table is full. */
function shareRoom<Row>(columns: readonly Column<Row>[], room: number): SizedColumn<Row>[] {
  const sized = columns.map((column) => ({ column, width: column.width ?? DEFAULT_WIDTH }));
  const spare = room - sum(sized.map(({ width }) => width));
  const growing = sum(sized.map(({ column, width }) => (column.value ? width : 0)));
  if (spare <= 0 || growing === 0) return sized;
  return sized.map(({ column, width }) => ({
    column,
    width: column.value ? width + (spare * width) / growing : width,
  }));
}
