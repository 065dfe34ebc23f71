/*
 * Reads dashboards and their tables over GraphQL and turns the answers into the records that the
 * rest of the program uses. Dashboards take one query and are sorted by their place. Tables take
 * two queries side by side, one for what was stored and one for units and possible values, joined
 * by widget id and field name. On the way records pass `soundRecords`, lose their nulls, and have
 * the `field` of a column turned into its `id`.
 */
import { askedApart } from '@/api/askedApart';
import { graphqlQuery } from '@/api/graphql';
import type { GraphqlOptions } from '@/api/host/httpClientService';
import { question } from '@/api/question';
import type { Kinds } from '@/api/soundFields';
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
          }
        }
        custom_filter { id name visibility }
      }
    }
  }
}`;

/**
 * Apart from the query above because GraphQL refuses a whole query for one unknown field: where
 * the service lacks `possible_values`, only this one fails. `id` and `field` are asked again to
 * join the two answers.
 */
const VALUES = `query dashboard_values {
  dashboards {
    data {
      widgets {
        id
        configuration { columns { field units possible_values { value } } }
      }
    }
  }
}`;

/** The dashboards in their order. */
export const monitoringDashboards = question('monitoringDashboards', (lifetime) =>
  readDashboards(lifetime),
);

export async function readDashboards(lifetime?: AbortSignal): Promise<MonitoringDashboard[]> {
  const { data } = await graphqlQuery<{ dashboards: { data: MonitoringDashboard[] } }>(
    { query: DASHBOARDS, fetchPolicy: 'no-cache', lifetime },
    'monitoring_dashboards',
  );
  const listed = soundRecords(data.dashboards.data, 'The list of dashboards', ['id', 'name'], {
    name: 'text',
  });
  return sortDashboards(listed);
}

/** Those without a place of their own come last. */
export const sortDashboards = <Dashboard extends Pick<MonitoringDashboard, 'display_order'>>(
  dashboards: readonly Dashboard[],
): Dashboard[] => {
  // `??` keeps a place of 0, where `||` would send it to the end. Places 2, null, 0 come out as 0,
  // 2, null. Two dashboards without a place differ by 0 and keep their order; with `Infinity` the
  // difference would be NaN.
  const placeOf = ({ display_order }: Dashboard) => display_order ?? Number.MAX_SAFE_INTEGER;
  // `sort` works in place, so it gets a copy and the caller's list stays as it was.
  return [...dashboards].sort((one, other) => placeOf(one) - placeOf(other));
};

/**
 * The same fields, but each may also be null, as the service tells them.
 */
type Raw<Record> = { [Name in keyof Record]: Record[Name] | null };
type ColumnValues = Pick<WidgetColumn, 'units' | 'possible_values'>;
type ColumnFields = SentColumn & Pick<WidgetColumn, 'description'> & ColumnValues;
type WidgetFields = Omit<DashboardWidget, 'configuration'> & {
  configuration: Omit<WidgetConfiguration, 'columns'> & { columns: Raw<ColumnFields>[] };
};

const widgetKinds: Kinds<Raw<WidgetFields>> = {
  name: 'text',
  type: 'text',
  entity_name: 'text',
  configuration: { overlay_id: 'id' },
  custom_filter: 'record',
};
const columnKinds: Kinds<Raw<ColumnFields>> = {
  field: 'text',
  label: 'text',
  type: 'text',
  value_type: 'text',
  size: 'number',
  pinned: 'text',
  sort: 'record',
  path: 'text',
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
  const options = { fetchPolicy: 'no-cache', lifetime } as const;
  // Both start at once. If the query for the tables fails, the whole reading fails; the one for
  // values goes through `askedApart`, so that tables can be shown without it.
  const [{ data }, valuesOf] = await Promise.all([
    graphqlQuery<{ dashboards: { data: { id: number; widgets: Raw<WidgetFields>[] | null }[] } }>(
      { ...options, query: WIDGETS },
      'dashboard_widgets',
    ),
    readValues(options),
  ]);
  // An object lists integer keys in ascending order, so the order of the dashboards is lost here;
  // take it from `monitoringDashboards`.
  return Object.fromEntries(
    soundRecords(data.dashboards.data, 'The list of dashboards', ['id']).map(
      ({ id, widgets }): [number, DashboardWidget[]] => [
        id,
        soundRecords(
          widgets,
          'The tables of a dashboard',
          ['id', 'type', 'configuration'],
          widgetKinds,
        )
          .map((widget) => widgetOf(widget, valuesOf))
          .sort((one, other) => one.id - other.id),
      ],
    ),
  );
}

type ValuesOf = (widgetId: number, field: string) => Raw<ColumnValues> | undefined;

/** Nobody sends units and possible values with a table, so a service may not tell them either. */
async function readValues(
  options: Pick<GraphqlOptions, 'fetchPolicy' | 'lifetime'>,
): Promise<ValuesOf> {
  type Widget = { id: number; configuration: { columns: Raw<ColumnFields>[] | null } | null };
  const widgets = await askedApart(
    'The tables of dashboards',
    graphqlQuery<{ dashboards: { data: { widgets: Widget[] | null }[] } }>(
      { ...options, query: VALUES },
      'dashboard_values',
    ).then(({ data }) => data.dashboards.data.flatMap((dashboard) => dashboard.widgets ?? [])),
  );
  // Without an answer this is an empty map. Each lookup then gives undefined, and spreading that
  // into a column adds nothing.
  const columns = new Map(widgets?.map(({ id, configuration }) => [id, configuration?.columns]));
  // Should a field occur twice in a table, the first one's values serve both columns.
  return (widgetId, field) => columns.get(widgetId)?.find((column) => column.field === field);
}

/** The service says `null` for whatever a record doesn't have. */
const withoutNull = <Record extends object>(record: Record) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));

/**
 * `withoutNull` goes only one level deep, so the configuration needs a pass of its own, and
 * `columnOfField` does the same for each column. `columns` stands after the spread configuration
 * because it has to replace the raw ones.
 */
function widgetOf(told: Raw<WidgetFields>, valuesOf: ValuesOf): DashboardWidget {
  const widget = withoutNull(told) as unknown as WidgetFields;
  return {
    ...widget,
    name: widget.name ?? '',
    configuration: {
      ...(withoutNull(widget.configuration) as unknown as WidgetConfiguration),
      columns: soundRecords(
        widget.configuration.columns,
        'The columns of a table',
        ['field'],
        columnKinds,
      ).map((column) => columnOfField({ ...column, ...valuesOf(widget.id, column.field ?? '') })),
    },
  };
}

/** Here a column has an `id`, for the service a `field`. */
export function columnOfField(told: Raw<ColumnFields>): WidgetColumn {
  // Nulls go first, or the spread would carry something like a null `size` along. `{ field: 'in',
  // label: null, pinned: null }` becomes `{ id: 'in', label: 'in', pinned: 'NOT_PINNED' }`; an
  // empty label stays empty.
  const { field, ...column } = withoutNull(told) as unknown as ColumnFields;
  return {
    ...column,
    id: field,
    label: column.label ?? field,
    pinned: column.pinned ?? 'NOT_PINNED',
  };
}
