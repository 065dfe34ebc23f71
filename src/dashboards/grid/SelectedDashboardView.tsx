/*
 * Shows one dashboard with its header and either its tables, the catalogue or a note that there
 * are none. The widgets come from one answer for all dashboards, and the width of the area is
 * measured here and handed to the grid. The grid stands beside `Loaded`, not within it, and is put
 * into `KeepAlive` under an id of its own for each dashboard.
 */
import { useCallback, useLayoutEffect, useMemo, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { MenuButton } from '@/components/MenuButton';
import { StripPlace } from '@/components/ScreenStrip';
import { KeepAlive } from '@/kit/layers/KeepAlive';
import { Placeholder } from '@/kit/Placeholder';
import { roomWithin } from '@/kit/roomWithin';
import { useOnResize } from '@/kit/useOnResize';
import { dashboardWidgets, type MonitoringDashboard } from '@/requests/dashboards/dashboards';
import { AddTable } from '../catalogue/AddTable';
import { translate } from '../catalogue/catalogue.texts';
import { WidgetCatalogue } from '../catalogue/WidgetCatalogue';
import { useDashboards } from '../list/DashboardsContext';
import { EditDashboardMenu } from '../list/EditDashboardMenu';
import { keptGrid } from './keptGrid';
import { WidgetGrid } from './WidgetGrid';
import './SelectedDashboardView.css';

/** The tables of the dashboard, and what changes it. */
export function SelectedDashboardView({ dashboard }: { dashboard: MonitoringDashboard }) {
  const { id, name } = dashboard;
  const { mayEdit, leaving } = useDashboards();
  const reply = useAnswer(dashboardWidgets());
  // Undefined while there is no answer, an empty array when the answer has nothing for this
  // dashboard. The checks below rely on that difference.
  const widgets = reply.answer && (reply.answer[id] ?? []);
  const [width, setWidth] = useState(0);
  const measure = useCallback((element: Element) => setWidth(roomWithin(element)), []);
  const area = useOnResize<HTMLDivElement>(measure);
  // Measures before the browser paints, so the grid needn't wait for a first change of size.
  useLayoutEffect(() => {
    if (area.current) measure(area.current);
  }, [area, measure]);
  // The same element is kept while id, name and width stay, so React can skip the grid when only
  // the header changes.
  const grid = useMemo(
    () => <WidgetGrid dashboardId={id} dashboardName={name} width={width} />,
    [id, name, width],
  );
  // Adding a table is hidden once the dashboard is known to be empty, because the catalogue then
  // fills the area; during loading the button is there. A dashboard that is in `leaving` can't be
  // edited. At width 0 there is no grid yet, as it would have no room to lay out its tables.
  return (
    <section className="tvx-dashboard" aria-label={name}>
      <header className="tvx-dashboard__header">
        <MenuButton />
        <h1>{name}</h1>
        {mayEdit && !leaving.has(id) && (
          <>
            <EditDashboardMenu dashboard={dashboard} />
            {widgets?.length !== 0 && <AddTable dashboardId={id} />}
          </>
        )}
      </header>
      <StripPlace />
      <div ref={area} className="tvx-dashboard__area">
        <Loaded reply={reply}>
          {() =>
            widgets?.length === 0 &&
            (mayEdit ? (
              <WidgetCatalogue dashboardId={id} />
            ) : (
              <Placeholder
                iconName="monitoring-dashboard"
                title={translate('MONITORING_DASHBOARDS.WIDGETS.NO_WIDGETS.DONT_HAVE_WIDGETS')}
              />
            ))
          }
        </Loaded>
        {width > 0 && <KeepAlive id={keptGrid(id)}>{grid}</KeepAlive>}
      </div>
    </section>
  );
}
