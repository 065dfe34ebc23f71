/*
 * Fills a table that has no rows, and gives users who aren't minions a button to manage them. The
 * hint appears only if the widget has a custom filter.
 */
import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { translate as translateChoose } from '../choose/choose.texts';
import { manageRows } from '../choose/manageRows';
import { translate } from './table.texts';

interface EmptyTableProps {
  dashboardId: number;
  widget: DashboardWidget;
}

export function EmptyTable({ dashboardId, widget }: EmptyTableProps) {
  const mayEdit = useLive(() => !inject('userService').getUser().isMinion());
  // An absent entity counts as DEVICE. The name becomes part of the text key: 'AGENT' gives
  // 'MANAGE_AGENTS', so each entity needs such a text.
  const { entity_name = 'DEVICE', custom_filter } = widget;
  return (
    <Placeholder
      iconName="generic"
      title={translate('MONITORING_TABLE.NO_ROWS')}
      hint={custom_filter && translate('MONITORING_TABLE.NO_ROWS_HINT')}
    >
      {mayEdit && (
        <Button onClick={() => manageRows(dashboardId, widget)}>
          {translateChoose(`MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_${entity_name}S`)}
        </Button>
      )}
    </Placeholder>
  );
}
