/*
 * Stands in for a table whose configuration has no columns and offers the one step that helps. A
 * sensor table without a name in its configuration is unfinished and can only be deleted; any
 * other gets the button to manage its columns. Users who may not edit see the text alone.
 */
import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { translate as translateColumns } from '../columns/columns.texts';
import { manageColumns } from '../columns/ManageColumnsModal';
import { deleteWidget } from './changeWidgets';
import { translate } from './table.texts';

interface NoColumnsProps {
  dashboardId: number;
  widget: DashboardWidget;
  mayEdit: boolean;
  /**
   * Handed on to `deleteWidget`. The widget around it uses this to swap its view for the notice of
   * deletion.
   */
  onDeleting: (isDeleting: boolean) => void;
}

/** Without columns a table is an empty frame. Where its creation was interrupted nobody knows its sensor. */
export function NoColumns({ dashboardId, widget, mayEdit, onDeleting }: NoColumnsProps) {
  // The name inside the configuration counts here, not the title of the widget.
  const isUnfinished = widget.type === 'VARIABLE_TABLE' && !widget.configuration.name;
  return (
    <Placeholder
      iconName="generic"
      title={translate('MONITORING_TABLE.NO_COLUMNS')}
      hint={isUnfinished && translate('MONITORING_TABLE.UNFINISHED')}
    >
      {mayEdit &&
        (isUnfinished ? (
          <Button
            variant="negative"
            onClick={() => void deleteWidget(dashboardId, widget, onDeleting)}
          >
            {translate('MONITORING_TABLE.DELETE')}
          </Button>
        ) : (
          <Button onClick={() => manageColumns(dashboardId, widget)}>
            {translateColumns('MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_COLUMNS')}
          </Button>
        ))}
    </Placeholder>
  );
}
