import type { ComponentType, ReactNode } from 'react';

/**
 * One column of a table. A screen lists its columns once, outside of its component or in `useMemo`:
 *
 *   const columns: Column<Disk>[] = [
 *     { id: 'name', title: 'Disk', value: (disk) => disk.name, filter: 'text', pinned: 'left' },
 *     { id: 'state', title: 'State', value: (disk) => disk.state, filter: 'choice',
 *       cell: (disk) => <DiskState state={disk.state} /> },
 *     { id: 'free', title: 'Free', value: (disk) => disk.free, isFigure: true,
 *       text: (disk) => humanFileSize(disk.free) },
 *   ];
 */
export interface Column<Row> {
  id: string;
  /** What stands over the column. */
  title: string;
  /** Its name elsewhere: in its menu, on the badge of its filter, in an exported file. */
  label?: string | undefined;
  /**
   * What the column sorts by. Without a value it only holds buttons and the like. Of a list, people can
   * filter by each of its texts.
   */
  value?: ((row: Row) => CellValue) | undefined;
  /** What people read instead of the value: it is shown and searched. */
  text?: ((row: Row) => string) | undefined;
  /**
   * Draws the cell where a text isn't enough. It is drawn again only for another row object. What people
   * type in it is kept by `useCellText`.
   */
  cell?: ((row: Row) => ReactNode) | undefined;
  /** Off, or an order of its own: less than zero when the first row comes before the second. */
  sort?: false | ((one: Row, other: Row) => number) | undefined;
  filter?: ColumnFilter<Row> | undefined;
  /** Pixels. Columns share the room that is left. */
  width?: number | undefined;
  /** A person has chosen the width, so the column doesn't grow. Whoever stores the width stores this, too. */
  isSized?: boolean | undefined;
  /** How far a person can drag it. */
  minWidth?: number | undefined;
  maxWidth?: number | undefined;
  /** Nobody can drag it. */
  disableResizing?: boolean | undefined;
  /** `false` hides it. It keeps its place, and the table stays filtered and sorted by it. */
  isVisible?: boolean | undefined;
  /** Stays at that edge while the others scroll. */
  pinned?: 'left' | 'right' | undefined;
  /** Aligned to the right, so that people can compare figures. */
  isFigure?: boolean | undefined;
  /** Neighbours of the same group stand under one more title. */
  group?: string | undefined;
  /** Why a row has no value here yet, or never will. Neighbours that say the same become one cell. */
  gap?: ((row: Row) => Gap | undefined) | undefined;
  /** Leaves out the menu with which people edit the other columns. */
  hideEditMenu?: boolean | undefined;
  /**
   * Off, or what the exported file has in place of the value: a time, a key or a flag says nothing there.
   */
  export?: false | ((row: Row) => string) | undefined;
}

export type CellValue = string | number | boolean | Date | readonly string[] | null | undefined;

export interface Gap {
  text: string;
  isLoading?: boolean;
}

export type ColumnFilter<Row> =
  /** Typed letters that the text of the cell has in it. */
  | 'text'
  /** One of the texts that stand in the column, alone or in a list. */
  | 'choice'
  | ListedChoices
  | OwnFilter<Row>;

/** One of these values, or several. */
export interface ListedChoices {
  /** Absent until they are known: a filter that was saved waits for them. */
  choices: readonly Choice[] | undefined;
  isMultiple?: boolean | undefined;
}

export interface Choice {
  value: string | number;
  label: string;
  /** Choosing it takes back the other choices: "not set" fits none of them. */
  isExclusive?: boolean | undefined;
}

/** A control of its own, for values such as a period or an amount. */
export interface OwnFilter<Row> {
  Control: ComponentType<FilterControlProps>;
  /** A list that the service filters needs none. */
  matches?: (row: Row, wanted: unknown) => boolean;
  /** What lets every row pass isn't told above the table; absent when `undefined` alone does. */
  isOn?: (wanted: unknown) => boolean;
}

export interface FilterControlProps {
  /** That of the column. */
  id: string;
  /** The control's name for screen readers. */
  title: string;
  /** What people filter by; undefined lets every row pass. */
  value: unknown;
  onChange: (value: unknown) => void;
  /** Off: the choices stand in place instead of behind a button. */
  withDropDownButton?: boolean | undefined;
}

/**
 * Sorting, filters and downloads read all rows. What can't be read of an odd one is missing there: it must
 * not take the others along.
 */
export function readOr<Read, Missing>(read: () => Read, missing: Missing): Read | Missing {
  try {
    return read();
  } catch {
    return missing;
  }
}

const isList = (value: CellValue): value is readonly string[] => Array.isArray(value);

export const textOf = <Row>({ text, value }: Column<Row>, row: Row): string =>
  text ? text(row) : String(joined(value?.(row)) ?? '');

/** A list as the one text that stands in its cell. */
export const joined = (value: CellValue) => (isList(value) ? value.join(', ') : value);

/** What a person can choose to find the row by: its text, or each one of a list. "0" and "false" are none. */
export const choicesOf = <Row>(column: Column<Row>, row: Row): readonly string[] =>
  readOr(() => {
    const value = column.value?.(row);
    if (isList(value)) return value;
    return value || column.text ? [textOf(column, row)] : [];
  }, []);
