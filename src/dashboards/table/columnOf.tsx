import type { Column } from '@/kit/table/column';
import type { SortRule } from '@/kit/table/sortedRowModel';
import type { MonitoredEntity, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { deviceTableColumns } from './deviceTableColumns';
import type { MonitoredRow } from './monitoredRow';
import { fieldOf } from './rowsQuestion';
import { siteTableColumns } from './siteTableColumns';
import { siteVariableLabels } from './siteVariableColumns';
import { snmpColumn } from './snmpColumn';
import { variableColumn } from './variableColumn';

export interface TableOfColumn {
  /** What its rows are. */
  entity?: MonitoredEntity | undefined;
  overlayId?: number | undefined;
}

type Declared = Omit<Column<MonitoredRow>, 'id' | 'title'>;

/** A stored column as the table draws it. */
export function columnOf(stored: WidgetColumn, table: TableOfColumn): Column<MonitoredRow> {
  const column = { ...stored, label: siteVariableLabels[stored.id] ?? stored.label };
  const declared = declare(column, table);
  const { size, is_identifier: isIdentifier, pinned } = column;
  return {
    ...declared,
    id: column.id,
    title: column.label,
    label: column.label,
    width: size ?? declared.width,
    // Only a width that somebody has chosen stays when the tile has more room.
    isSized: size !== undefined && Math.round(size) !== declared.width,
    pinned: isIdentifier || pinned === 'LEFT' ? 'left' : pinned === 'RIGHT' ? 'right' : undefined,
  };
}

/** A sensor may name its values like what is known of every device, such as "model" or "status". */
function declare(column: WidgetColumn, table: TableOfColumn): Declared {
  const { id, type, path, value_type } = column;
  if (type === 'SNMP_SENSOR') return snmpColumn(column);
  if (type === 'VARIABLE' || path) return variableColumn(column, table);
  const builtIn = Object.entries(table.entity === 'AGENT' ? siteTableColumns : deviceTableColumns);
  // Only what a sensor reads has a type of values: that is no other form of a built-in column.
  const isSame = (name: string) => name === id || (!value_type && fieldOf(name) === fieldOf(id));
  const declared = builtIn.find(([name]) => isSame(name))?.[1];
  return (declared as Declared | undefined) ?? variableColumn(column, table);
}

/** What is stored of the columns as they are shown now. */
export function widgetColumnsOf(
  shown: readonly Column<MonitoredRow>[],
  sortBy: readonly SortRule[],
  known: readonly WidgetColumn[],
): WidgetColumn[] {
  return shown.flatMap(({ id, title, width, isSized, pinned }) => {
    const former = known.find((column) => column.id === id);
    if (!former) return [];
    // Whoever takes an order back must not find it again after a reload.
    const { sort: _, size, ...column } = former;
    const priority = sortBy.findIndex((rule) => rule.id === id);
    const chosen = isSized && width !== undefined ? Math.round(width) : size;
    return {
      ...column,
      label: title,
      ...(chosen !== undefined && { size: chosen }),
      pinned: pinned === 'left' ? 'LEFT' : pinned === 'right' ? 'RIGHT' : 'NOT_PINNED',
      ...(priority >= 0 && {
        sort: { order: sortBy[priority]?.desc ? 'DESC' : 'ASC', priority },
      }),
    };
  });
}

export const sortingOf = (columns: readonly WidgetColumn[]): SortRule[] =>
  columns
    .flatMap(({ id, sort }) =>
      sort ? { id, desc: sort.order === 'DESC', place: sort.priority } : [],
    )
    .sort((one, other) => one.place - other.place)
    .map(({ id, desc }) => ({ id, desc }));
