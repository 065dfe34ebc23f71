/*
 * Takes the ticked devices out of a dashboard table: the ids of the selected rows go to
 * `removeRows`, and the outcome of that write decides whether the owner hears of it through
 * `onRemoved`.
 */
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { removeRows } from '../choose/changeRows';
import { deviceRows } from './deviceRows';
import { isDevice, type MonitoredRow } from './monitoredRow';
import { translate } from './table.texts';

interface RemoveFromTableProps {
  dashboardId: number;
  /** Its devices were picked by hand. */
  widget: DashboardWidget;
  selected: readonly MonitoredRow[];
  onRemoved: () => void;
}

/** The devices stay on their sites, with their sensors. */
export function RemoveFromTable({
  dashboardId,
  widget,
  selected,
  onRemoved,
}: RemoveFromTableProps) {
  // Sites among the selected rows are dropped by `isDevice`, and the set makes an id that occurs
  // twice count once.
  const removal = useWrite(
    () => removeRows(dashboardId, widget, new Set(selected.filter(isDevice).map(({ id }) => id))),
    { failed: 'MONITORING_TABLE.NOT_REMOVED', renews: [deviceRows] },
  );
  return (
    <Button
      height="small"
      variant="negative"
      loading={removal.isBusy}
      onClick={async () => {
        // A falsy outcome leaves `onRemoved` uncalled, so the owner doesn't take a failed removal
        // for a done one.
        if (await removal.run()) onRemoved();
      }}
    >
      {translate('MONITORING_TABLE.REMOVE_FROM_TABLE')}
    </Button>
  );
}
