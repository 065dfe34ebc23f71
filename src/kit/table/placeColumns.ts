import type { Column } from './column';

const DEFAULT_WIDTH = 150;
/** The width of the column with the boxes that select rows. */
const TICK_WIDTH = 46;
/** Pinned columns leave at least this share of a narrow table to the others. */
const ROOM_TO_SCROLL = 0.4;

export interface PlacedColumn<Row> {
  column: Column<Row>;
  /** Counted from 1, as screen readers do. */
  index: number;
  /** Pixels from the left edge of the row, or of the part at its right edge. */
  start: number;
  width: number;
  /** How many columns it covers, if more than its own. */
  span?: number;
}

export interface TableLayout<Row> {
  left: PlacedColumn<Row>[];
  center: PlacedColumn<Row>[];
  right: PlacedColumn<Row>[];
  leftWidth: number;
  rightWidth: number;
  width: number;
}

interface Room {
  width: number;
  hasTicks: boolean;
}

type SizedColumn<Row> = Pick<PlacedColumn<Row>, 'column' | 'width'>;

const widthOf = (columns: readonly { width: number }[]) =>
  columns.reduce((total, { width }) => total + width, 0);

/** Gives every column its place in a table of that width. */
export function placeColumns<Row>(columns: readonly Column<Row>[], room: Room): TableLayout<Row> {
  const tickWidth = room.hasTicks ? TICK_WIDTH : 0;
  const sized = shareRoom(columns, room.width - tickWidth);
  const pinned = withRoom(sized, room.width * (1 - ROOM_TO_SCROLL) - tickWidth);
  const left = pinned.filter(({ column }) => column.pinned === 'left');
  const right = pinned.filter(({ column }) => column.pinned === 'right');
  const center = sized.filter((column) => !pinned.includes(column));
  const before = room.hasTicks ? 1 : 0;
  const leftWidth = tickWidth + widthOf(left);
  return {
    left: lineUp(left, before, tickWidth),
    center: lineUp(center, before + left.length, leftWidth),
    right: lineUp(right, before + left.length + center.length, 0),
    leftWidth,
    rightWidth: widthOf(right),
    width: tickWidth + widthOf(sized),
  };
}

/**
 * The pinned columns as far as there is room for them; the others scroll. Those at the right come first:
 * they hold what can be done with a row. What comes after one that scrolls does so, too: a port must not
 * stand before its device.
 */
function withRoom<Row>(columns: readonly SizedColumn<Row>[], room: number) {
  const at = (edge: 'left' | 'right') => columns.filter(({ column }) => column.pinned === edge);
  let left = room;
  return [...at('right'), ...at('left')].filter(({ width }) => {
    left -= width;
    return left >= 0;
  });
}

function lineUp<Row>(columns: SizedColumn<Row>[], before: number, from: number) {
  let start = from;
  return columns.map(({ column, width }, at): PlacedColumn<Row> => {
    const place = { column, width, start, index: before + at + 1 };
    start += width;
    return place;
  });
}

/**
 * Columns that hold a value grow in proportion until the table is full; where a person has sized all of
 * them, the last one does.
 */
function shareRoom<Row>(columns: readonly Column<Row>[], room: number): SizedColumn<Row>[] {
  const sized = columns.map((column) => ({ column, width: column.width ?? DEFAULT_WIDTH }));
  const spare = room - widthOf(sized);
  const free = sized.filter(({ column }) => column.value && !column.isSized);
  const last = sized.findLast(({ column }) => column.value && !column.pinned);
  const growing = free.length === 0 && last ? [last] : free;
  const total = widthOf(growing);
  if (spare <= 0 || total === 0) return sized;
  return sized.map((one) =>
    growing.includes(one) ? { ...one, width: one.width * (1 + spare / total) } : one,
  );
}
