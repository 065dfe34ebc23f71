/*
 * Renames and deletes the tables of a dashboard and edits the known list of widgets to match. Both
 * changes take the same path: the user is asked first, then the request goes out, and only after
 * it does `changeWidgets` alter the known answer under the dashboard's id. Both also pass
 * `dashboardsWithTables` on as what is to be renewed.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { savedAnyway } from '@/api/savedAnyway';
import { changeAnswer } from '@/api/sessionAnswers';
import { write } from '@/api/write';
import { askForText } from '@/kit/form/askForText';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { dashboardWidgetsApi } from '@/requests/dashboards/dashboardRequests';
import {
  dashboardsWithTables,
  dashboardWidgets,
  readDashboardWidgets,
} from '@/requests/dashboards/dashboards';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { translate as translateCreate } from '../create/create.texts';
import { translate } from './table.texts';

type Widgets = readonly DashboardWidget[];

/** What was changed about the tables of a dashboard shows at once. */
export const changeWidgets = (
  dashboardId: number,
  change: (widgets: Widgets) => DashboardWidget[],
): void =>
  changeAnswer(dashboardWidgets(), (known) => ({
    ...known,
    [dashboardId]: change(known[dashboardId] ?? []),
  }));

export function renameWidget(dashboardId: number, { id, name: former }: DashboardWidget): void {
  // Called twice for different ends: before the write its result goes to `compare`, afterwards it
  // lets `savedAnyway` see whether the stored name equals the new one. It gives undefined when the
  // dashboard or the widget isn't found.
  const readName = async () =>
    (await readDashboardWidgets())[dashboardId]?.find((one) => one.id === id)?.name;
  askForText({
    icon: 'edit',
    title: translateCreate('MONITORING_DASHBOARDS.DASHBOARDS.EDIT_NAME'),
    label: translate('MONITORING_TABLE.NEW_NAME'),
    text: former,
    maxLength: 255,
    keepsBlanks: true,
    submitText: translate('KIT.SAVE'),
    failed: 'MONITORING_TABLE.NOT_RENAMED',
    renews: dashboardsWithTables,
    tracks: ['MONITORING_DASHBOARDS_EDIT_WIDGET_NAME'],
    async onSubmit(name, compare) {
      // This has to come before the write; afterwards the name that is read could be the one just
      // saved.
      compare(await readName());
      await savedAnyway(
        dashboardWidgetsApi.updateWidget(dashboardId, id, name),
        async () => (await readName()) === name,
      );
      // Only the name is replaced, in a copy of the widget as it is known now, so what else has
      // changed since the dialog opened stays.
      changeWidgets(dashboardId, (widgets) =>
        widgets.map((widget) => (widget.id === id ? { ...widget, name } : widget)),
      );
    },
  });
}

export async function deleteWidget(
  dashboardId: number,
  { id, name }: DashboardWidget,
  onDeleting: (isDeleting: boolean) => void,
): Promise<void> {
  const isSure = await tvxPopup.confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('MONITORING_TABLE.DELETE'),
    subTitle: translate('MONITORING_TABLE.CONFIRM_DELETE', { name }),
    okText: translate('MONITORING_TABLE.DELETE'),
    okType: 'tvx-destructive',
  });
  // `onDeleting` hasn't been called yet, so there is nothing to take back here.
  if (!isSure) return;
  onDeleting(true);
  await write(
    async () => {
      await goneAnyway(dashboardWidgetsApi.deleteWidget(dashboardId, id));
      // Reached only when the line before didn't throw, so a table that couldn't be deleted stays
      // in the known list.
      changeWidgets(dashboardId, (widgets) => widgets.filter((widget) => widget.id !== id));
    },
    { failed: 'MONITORING_TABLE.NOT_DELETED', renews: dashboardsWithTables },
  );
  onDeleting(false);
}
