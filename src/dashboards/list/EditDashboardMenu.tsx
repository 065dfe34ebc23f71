/*
 * Menu with two actions for one dashboard. Renaming goes to `renameDashboard`, together with the
 * dashboards of the page that the new name is checked against. Deleting is left to `remove` from
 * the context.
 */
import { DropdownMenu } from '@/kit/DropdownMenu';
import { SvgIcon } from '@/kit/SvgIcon';
import type { MonitoringDashboard } from '@/requests/dashboards/dashboards';
import { translate } from '../dashboards.texts';
import { renameDashboard } from './changeDashboards';
import { useDashboards } from './DashboardsContext';

interface EditDashboardMenuProps {
  dashboard: MonitoringDashboard;
  /**
   * Tells the surroundings when the menu opens or closes; `DashboardEntry` marks its row by it.
   */
  onVisibilityChange?: (isOpen: boolean) => void;
}

/** Renames and deletes a dashboard, from the list or from its own heading. */
export function EditDashboardMenu({ dashboard, onVisibilityChange }: EditDashboardMenuProps) {
  const { dashboards, select, remove } = useDashboards();
  return (
    <DropdownMenu
      title={({ active }) => (
        <SvgIcon iconName="edit" size={2} color={active ? 'light-blue' : 'medium-gray'} />
      )}
      aria-label={`${translate('MONITORING_DASHBOARDS.EDIT.TITLE')}: ${dashboard.name}`}
      stopClickEventPropagation
      closesOnClick
      onVisibilityChange={onVisibilityChange}
      groups={[
        {
          title: translate('MONITORING_DASHBOARDS.EDIT.TITLE'),
          items: [
            {
              title: translate('MONITORING_DASHBOARDS.EDIT.NAME'),
              onClick: () => {
                // Selected first, so that the page turns to the dashboard whose name is being
                // asked for. The renaming takes the dashboard from the props and doesn't depend on
                // the selection.
                select(dashboard.id);
                renameDashboard(dashboard, dashboards);
              },
            },
          ],
        },
        {
          key: 'delete',
          items: [
            {
              title: translate('MONITORING_DASHBOARDS.EDIT.DELETE'),
              actionType: 'negative',
              onClick: () => remove(dashboard),
            },
          ],
        },
      ]}
    />
  );
}
