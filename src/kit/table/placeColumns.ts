import type { Column } from './column';

const DEFAULT_WIDTH = 150;
/** The width of the column with the boxes that select rows. */
const TICK_WIDTH = 46;
/** Pinned columns leave at least this share of a narrow table to the others. */
const ROOM_TO_SCROLL = 0.4;
/** In a narrower table the name would leave the others too little room beside it. */
const ROOM_BESIDE_NAME = 600;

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
  /** The columns at the left have a line of their own, above the others. */
  isStacked: boolean;
  /** The part with the columns at the left and the boxes before them. */
  pinnedWidth: number;
  /** What that part covers of the others: nothing from a line of its own. */
  leftWidth: number;
  rightWidth: number;
  width: number;
}

interface Room {
  width: number;
  hasTicks: boolean;
  /** Rows are low: they stay one line. */
  isDense: boolean;
}

type SizedColumn<Row> = Pick<PlacedColumn<Row>, 'column' | 'width'>;

const withWidths = <Row>(columns: readonly Column<Row>[]): SizedColumn<Row>[] =>
  columns.map((column) => ({ column, width: column.width ?? DEFAULT_WIDTH }));

const widthOf = (columns: readonly { width: number }[]) =>
  columns.reduce((total, { width }) => total + width, 0);

/** Gives every column its place in a table of that width. */
export function placeColumns<Row>(columns: readonly Column<Row>[], room: Room): TableLayout<Row> {
  const tickWidth = room.hasTicks ? TICK_WIDTH : 0;
  const hasRoom = tickWidth + widthOf(withWidths(columns)) <= room.width;
  // Before it is measured, a table has no width.
  const isNarrow = room.width > 0 && room.width < ROOM_BESIDE_NAME && !room.isDense;
  const isStacked = isNarrow && !hasRoom && columns.some(({ pinned }) => pinned === 'left');
  const { left, center, right } = isStacked
    ? inTwoLines(columns, room.width, tickWidth)
    : inOneLine(columns, room.width, tickWidth);

  const before = room.hasTicks ? 1 : 0;
  const pinnedWidth = tickWidth + widthOf(left);
  const leftWidth = isStacked ? 0 : pinnedWidth;
  const rightWidth = widthOf(right);
  return {
    left: lineUp(left, before, tickWidth),
    center: lineUp(center, before + left.length, leftWidth),
    right: lineUp(right, before + left.length + center.length, 0),
    isStacked,
    pinnedWidth,
    leftWidth,
    rightWidth,
    width: leftWidth + widthOf(center) + rightWidth,
  };
}

/**
 * The pinned columns as far as there is room for them; the others scroll. Those at the right come first:
 * they hold what can be done with a row.
 */
function inOneLine<Row>(columns: readonly Column<Row>[], width: number, tickWidth: number) {
  const sized = shareRoom(columns, width - tickWidth);
  const pinned = fitting(
    [...pinnedAt('right', sized), ...pinnedAt('left', sized)],
    width * (1 - ROOM_TO_SCROLL) - tickWidth,
  );
  return {
    left: pinnedAt('left', pinned),
    center: sized.filter((column) => !pinned.includes(column)),
    right: pinnedAt('right', pinned),
  };
}

/** The columns at the left share the line above the others, except for those that find no room there. */
function inTwoLines<Row>(columns: readonly Column<Row>[], width: number, tickWidth: number) {
  const sized = withWidths(columns);
  const right = fitting(pinnedAt('right', sized), width * (1 - ROOM_TO_SCROLL));
  const room = width - widthOf(right);
  const [name, ...more] = pinnedAt('left', sized);
  const above = name ? [name, ...fitting(more, room - tickWidth - name.width)] : [];
  const others = sized.filter((column) => !above.includes(column) && !right.includes(column));
  const share = (room - tickWidth) / widthOf(above);
  return {
    left: above.map((one) => ({ ...one, width: one.width * share })),
    center: shareRoom(
      others.map(({ column }) => column),
      room,
    ),
    right,
  };
}

const pinnedAt = <Row>(edge: 'left' | 'right', columns: readonly SizedColumn<Row>[]) =>
  columns.filter(({ column }) => column.pinned === edge);

/** What comes after one that doesn't fit doesn't either: a port must not stand before its device. */
function fitting<Row>(columns: readonly SizedColumn<Row>[], room: number) {
  let left = room;
  return columns.filter(({ width }) => {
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
  const sized = withWidths(columns);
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
