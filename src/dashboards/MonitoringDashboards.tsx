/*
 * Draws the page of dashboards: the panel with the list, and beside it the selected dashboard, a
 * loading box, an error or a message that there is none. The answer of the service feeds both the
 * selection and the creation of a first dashboard, and the context passes the results and the
 * actions down. Grids are kept alive outside the page, so it also decides when a kept one may be
 * dropped: after a deletion, or on leaving once no window of its own needs it.
 */
import './dashboards.labels.texts';
import { use, useEffect, useRef, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { StripPlace } from '@/components/ScreenStrip';
import { LoadingBox } from '@/kit/LoadingBox';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { KeepAliveContext } from '@/kit/layers/KeepAlive';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { type MonitoringDashboard, monitoringDashboards } from '@/requests/dashboards/dashboards';
import { keptGrid } from './grid/keptGrid';
import { SelectedDashboardView } from './grid/SelectedDashboardView';
import { deleteDashboard } from './list/changeDashboards';
import { DashboardsContext } from './list/DashboardsContext';
import { DashboardsPanel } from './list/DashboardsPanel';
import { NoDashboardsMessage } from './list/NoDashboardsMessage';
import { useSelectedDashboard } from './list/selectedDashboard';
import { useFirstDashboard } from './list/useFirstDashboard';
import { ownWindows } from './table/ownWindows';
import './MonitoringDashboards.css';

/**
 * One constant array, so the context does not get a new empty list with each drawing.
 */
const NONE: readonly MonitoringDashboard[] = [];

/** Walls of tables that tell by themselves what needs somebody. */
export function MonitoringDashboards() {
  const mayEdit = useLive(() => !inject('userService').getUser().isMinion());
  const reply = useAnswer(monitoringDashboards());
  const isCreating = useFirstDashboard(reply, mayEdit);
  const { answer = NONE, isLoading, hasFailed } = reply;
  // A failure counts only when there is no earlier answer; otherwise that answer stays in view.
  const isUnknown = hasFailed && !reply.answer;
  // Gets the bare answer, not the empty list in its place, so "not known yet" can be told from
  // "none".
  const { selected, select } = useSelectedDashboard(reply.answer);
  const [leaving, setLeaving] = useState<ReadonlySet<number>>(new Set());
  const kept = use(KeepAliveContext);

  // Marks the dashboard as leaving through the callback and removes the mark when the deletion has
  // ended, whether it was refused or not. The kept grid is dropped only if the dashboard is really
  // gone. Each change makes a new Set, as React compares by identity.
  async function remove(dashboard: MonitoringDashboard) {
    const { id } = dashboard;
    const isGone = await deleteDashboard(dashboard, () =>
      setLeaving((all) => new Set(all).add(id)),
    );
    setLeaving((all) => new Set([...all].filter((other) => other !== id)));
    if (isGone) kept?.uncache(keptGrid(id));
  }

  // Collects the ids of the dashboards shown since the page was mounted. A ref, because adding one
  // need not draw anything.
  const shown = useRef(new Set<number>());
  useEffect(() => {
    if (selected) shown.current.add(selected.id);
  }, [selected]);
  // Tables in windows of their own live on without the page; nobody needs the others any more.
  useEffect(() => {
    // The same Set is held for the cleanup, so ids added after this effect ran are included when
    // the page is left.
    const grids = shown.current;
    for (const id of ownWindows.takeBack()) grids.add(id);
    return () => {
      for (const id of grids) ownWindows.whenNone(id, () => kept?.uncache(keptGrid(id)));
    };
  }, [kept]);

  return (
    <DashboardsContext
      value={{
        dashboards: answer,
        selected,
        select,
        remove: (dashboard) => void remove(dashboard),
        leaving,
        mayEdit,
      }}
    >
      <div ref={keepFocusIn} className="tvx-monitoring">
        <DashboardsPanel hasFailed={isUnknown} />
        {selected ? (
          <SelectedDashboardView dashboard={selected} />
        ) : (
          <div className="tvx-dashboard">
            <StripPlace />
            <LoadingBox
              loading={isLoading || isCreating}
              hideChildrenOnLoading
              className="tvx-monitoring__none"
            >
              {isUnknown ? (
                <ErrorPlaceholder show onTryAgainClickCallback={reply.askAgain} />
              ) : (
                <NoDashboardsMessage />
              )}
            </LoadingBox>
          </div>
        )}
      </div>
    </DashboardsContext>
  );
}
