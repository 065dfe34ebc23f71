import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import type {
  DashboardWidget,
  SentColumn,
  WidgetColumn,
  WidgetConfiguration,
} from './widgetRecord';

export interface MonitoringDashboard {
  id: number;
  /** As it was typed. */
  name: string;
  /** Lower ones come first. */
  display_order?: number | null;
}

const DASHBOARDS = `query monitoring_dashboards {
  dashboards { data { name id display_order } }
}`;

const WIDGETS = `query dashboard_widgets {
  dashboards {
    data {
      id
      widgets {
        id
        name
        type
        entity_name
        configuration {
          type
          name
          category
          sub_type
          variable_prefix
          overlay_id
          overlay_name
          variable_cluster_name
          custom_driver_id
          columns {
            field
            label
            type
            value_type
            size
            pinned
            sort { order priority }
            is_identifier
            path
            units
            possible_values { value }
          }
        }
        custom_filter { id name visibility }
      }
    }
  }
}`;

/** The dashboards in their order. */
export const monitoringDashboards = question('monitoringDashboards', async (lifetime) => {
  const { data } = await graphqlQuery<{ dashboards: { data: MonitoringDashboard[] } }>(
    { query: DASHBOARDS, fetchPolicy: 'no-cache', lifetime },
    'monitoring_dashboards',
  );
  const listed = soundRecords(data.dashboards.data, 'The list of dashboards', ['id'], ['name']);
  return sortDashboards(listed);
});

/** Those without a place of their own come last. */
export const sortDashboards = <Dashboard extends Pick<MonitoringDashboard, 'display_order'>>(
  dashboards: readonly Dashboard[],
): Dashboard[] => {
  const placeOf = ({ display_order }: Dashboard) => display_order ?? Number.MAX_SAFE_INTEGER;
  return [...dashboards].sort((one, other) => placeOf(one) - placeOf(other));
};

type Told<Record> = { [Name in keyof Record]: Record[Name] | null };
type ToldColumn = SentColumn & Pick<WidgetColumn, 'description' | 'units' | 'possible_values'>;
type ToldWidget = Omit<DashboardWidget, 'configuration'> & {
  configuration: Omit<WidgetConfiguration, 'columns'> & { columns: Told<ToldColumn>[] };
};

/** The tables of all dashboards, by the dashboard's id; the oldest first. */
export const dashboardWidgets = question('dashboardWidgets', (lifetime) =>
  readDashboardWidgets(lifetime),
);

/** A colleague may have deleted a table, or its whole dashboard: whoever changes one sees what is left. */
export const dashboardsWithTables = [monitoringDashboards, dashboardWidgets];

export async function readDashboardWidgets(
  lifetime?: AbortSignal,
): Promise<Record<number, DashboardWidget[]>> {
  const { data } = await graphqlQuery<{
    dashboards: { data: { id: number; widgets: Told<ToldWidget>[] | null }[] };
  }>({ query: WIDGETS, fetchPolicy: 'no-cache', lifetime }, 'dashboard_widgets');
  return Object.fromEntries(
    soundRecords(data.dashboards.data, 'The list of dashboards', ['id']).map(
      ({ id, widgets }): [number, DashboardWidget[]] => [
        id,
        soundRecords(widgets, 'The tables of a dashboard', ['id', 'type', 'configuration'])
          .map(widgetOf)
          .sort((one, other) => one.id - other.id),
      ],
    ),
  );
}

/** The service says `null` for whatever a record doesn't have. */
const withoutNull = <Record extends object>(record: Record) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

function widgetOf(told: Told<ToldWidget>): DashboardWidget {
  const widget = withoutNull(told) as unknown as ToldWidget;
  return {
    ...widget,
    name: widget.name ?? '',
    configuration: {
      ...(withoutNull(widget.configuration) as unknown as WidgetConfiguration),
      columns: soundRecords(widget.configuration.columns, 'The columns of a table', ['field']).map(
        columnOfField,
      ),
    },
  };
}

/** Here a column has an `id`, for the service a `field`. */
export function columnOfField(told: Told<ToldColumn>): WidgetColumn {
  const { field, ...column } = withoutNull(told) as unknown as ToldColumn;
  return {
    ...column,
    id: field,
    label: column.label ?? field,
    pinned: column.pinned ?? 'NOT_PINNED',
  };
}
