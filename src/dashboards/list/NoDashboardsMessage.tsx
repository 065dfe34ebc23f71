/*
 * Message for a page without dashboards: those who may edit also get a button to create one, the
 * others only a text, as adding isn't open to them.
 */
import { Label } from '@/kit/Label';
import { translate } from '../dashboards.texts';
import { AddDashboardControl } from './AddDashboardControl';
import { useDashboards } from './DashboardsContext';

export function NoDashboardsMessage() {
  const { mayEdit } = useDashboards();
  if (!mayEdit) {
    return <Label>{translate('MONITORING_DASHBOARDS.DONT_HAVE_DASHBOARDS_TEAM')}</Label>;
  }
  return (
    <>
      <Label>{translate('MONITORING_DASHBOARDS.DONT_HAVE_DASHBOARDS')}</Label>
      <AddDashboardControl
        label={translate('MONITORING_DASHBOARDS.CREATE_NEW_ONE')}
        type="navigation"
      />
    </>
  );
}
