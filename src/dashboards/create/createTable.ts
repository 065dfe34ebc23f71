/*
 * Creates a table on the service and then stores its columns, its filter and the sensor links of
 * its devices. The first function returns a table without columns, and the second takes it from
 * there, carrying on with whatever could be stored. The running `table` collects each success, so
 * the list on the screen and the linking see what was really kept.
 */
import { write } from '@/api/write';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { dashboardWidgetsApi, updateColumns } from '@/requests/dashboards/dashboardRequests';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { attachFilter } from '../choose/attachFilter';
import { ChangeRowsModal } from '../choose/ChangeRowsModal';
import { translate as translateChoose } from '../choose/choose.texts';
import type { ChosenFilter } from '../choose/chosenFilter';
import { translate as translateColumns } from '../columns/columns.texts';
import { ManageColumnsModal } from '../columns/ManageColumnsModal';
import { linkSensors } from '../overlayLinks/linkSensors';
import { changeWidgets } from '../table/changeWidgets';
import { tellWhatIsMissing } from '../tellWhatIsMissing';
import { translate } from './create.texts';
import type { TableKind } from './tableKind';

/** An empty table; `fillTable` stores what it shows. Rejects when nothing was created. */
export async function createTable(
  dashboardId: number,
  { type, entity, configuration }: TableKind,
  name: string,
): Promise<DashboardWidget> {
  // Just the type of the configuration is sent now. The rest, such as an `overlay_id`, travels in
  // the returned table and goes out with the columns in `fillTable`.
  const { id } = await dashboardWidgetsApi.createWidget(
    dashboardId,
    entity,
    name,
    configuration.type,
    type,
  );
  // Comes after the request, so a refused creation isn't counted.
  track('MONITORING_DASHBOARDS_ADD_MONITORING_TABLE', {
    widget_type: type,
    widget_configuration: configuration.type,
    widget_name: name,
  });
  const columns: WidgetColumn[] = [];
  return { id, name, type, entity_name: entity, configuration: { ...configuration, columns } };
}

interface Content {
  columns: readonly WidgetColumn[];
  filter: ChosenFilter;
}

/**
 * Nothing is undone when a step is refused: the table is there, and people are told what it lacks and led
 * to where they add it.
 */
export async function fillTable(
  dashboardId: number,
  created: DashboardWidget,
  { columns, filter }: Content,
): Promise<void> {
  // The entity may be missing in a widget and then counts as `DEVICE`; the keys of the texts below
  // are built from it.
  const { id, name, entity_name: entity = 'DEVICE', configuration } = created;
  const names = { name };
  // The table shows only when it is there: without a word people would create another.
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('MONITORING_DASHBOARDS.CREATION.CREATING'), false);
  const hasColumns = await write(
    () => updateColumns({ dashboardId, widget: created, columns, configuration }),
    { failed: 'MONITORING_DASHBOARDS.CREATION.NO_COLUMNS', names },
    tellWhatIsMissing(
      translateColumns('MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_COLUMNS'),
      () => void openLayer(ManageColumnsModal, { dashboardId, widget: created, proposed: columns }),
    ),
  );
  // If the columns were refused, the table goes on with its empty list, so it isn't shown with
  // columns that the service lacks.
  let table = hasColumns
    ? { ...created, configuration: { ...configuration, columns: [...columns] } }
    : created;
  await write(
    async () => {
      // Assigned only once the filter is attached; after a failure `table` is still the one from
      // before. The link in the message reads the variable when it is pressed, not when it is
      // made.
      table = await attachFilter(dashboardId, table, filter);
    },
    { failed: `MONITORING_DASHBOARDS.CREATION.NO_${entity}S`, names },
    tellWhatIsMissing(
      translateChoose(`MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_${entity}S`),
      () => void openLayer(ChangeRowsModal, { dashboardId, widget: table, proposed: filter }),
    ),
  );
  // A table with this id may already be in the list, so it is taken out before the new one is put
  // at the end.
  changeWidgets(dashboardId, (widgets) => [
    ...widgets.filter((widget) => widget.id !== id),
    { ...table, isNew: true },
  ]);
  hideLoader();
  // Comes after the loader is gone, so linking doesn't keep people from the table.
  await linkSensors(table);
}
