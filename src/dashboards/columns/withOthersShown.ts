import type { MonitoredEntity, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { builtInColumns } from './builtInColumns';

/** What a table shows though it isn't offered any more is listed all the same, so it can be taken away. */
export function withOthersShown(
  offered: readonly WidgetColumn[],
  shown: readonly WidgetColumn[],
  entity: MonitoredEntity,
): WidgetColumn[] {
  const known = new Set(
    [...offered, ...builtInColumns(entity).flatMap(({ columns }) => columns)].map(({ id }) => id),
  );
  return [...offered, ...shown.filter(({ id }) => !known.has(id))];
}
