/*
 * Draws one table with its heading and tools, either in its tile or in a separate window. The
 * outer component holds only the detached state and hands it to the inner view, which asks for the
 * rows, counts them and passes them to the heading and the table. The menu's download stands
 * outside the table, so the export function comes through the table handlers' context. Deleting
 * replaces the whole view with a short notice.
 */
import '../dashboards.labels.texts';
import { useEffect, useRef, useState } from 'react';
import { useSeen } from '@/components/useSeen';
import { HistoryModalManager } from '@/components/variables/HistoryModalManager';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { useIsInSight } from '@/kit/layers/KeepAlive';
import { NewWindow } from '@/kit/layers/NewWindow';
import { SvgIcon } from '@/kit/SvgIcon';
import { TableHandlersContext } from '@/kit/table/tableTools';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { MonitoringTable } from './MonitoringTable';
import type { MonitoredRow } from './monitoredRow';
import { NoColumns } from './NoColumns';
import { ownWindows } from './ownWindows';
import { rowsQuestion } from './rowsQuestion';
import { TableHeading } from './TableHeading';
import { translate } from './table.texts';
import { useMonitoredRows } from './useMonitoredRows';
import { useRowsAtRest } from './useRowsAtRest';
import { WidgetDropdownMenu } from './WidgetDropdownMenu';
import './MonitoringTableWidget.css';

interface MonitoringTableWidgetProps {
  dashboardId: number;
  dashboardName: string;
  widget: DashboardWidget;
  /**
   * Has an effect only in the tile: a table in its own window isn't dense.
   */
  isDense: boolean;
  /** The filters stand behind a button. */
  foldsFilters: boolean;
}

/** One table of a dashboard, in its tile or in a window of its own. */
export function MonitoringTableWidget(props: MonitoringTableWidgetProps) {
  const { dashboardId, dashboardName, widget } = props;
  const [isDetached, setDetached] = useState(false);
  const widgetId = widget.id;
  // Its window also goes with the table, when somebody deletes it there.
  useEffect(() => {
    // The window is noted only while it is open. The cleanup takes the note back when the table is
    // attached again, unmounted or given other ids.
    if (!isDetached) return;
    ownWindows.note(dashboardId, widgetId, true);
    return () => ownWindows.note(dashboardId, widgetId, false);
  }, [isDetached, dashboardId, widgetId]);
  return (
    <NewWindow
      isOpen={isDetached}
      size="large"
      onWindowClosed={() => setDetached(false)}
      title={`${translate('SIDEMENU.ASSETS.MONITORING_DASHBOARD')} - ${dashboardName}`}
      urlRef="tarvex_monitoring_dashboards"
      placeholder={
        <span className="tvx-widget__away">
          <SvgIcon iconName="own-window" size={3} />
          <b>{translate('MONITORING_DASHBOARDS.WIDGETS.DETACHED', { table: widget.name })}</b>
          <Button type="navigation" variant="positive" onClick={() => setDetached(false)}>
            {translate('MONITORING_DASHBOARDS.WIDGETS.ATTACH')}
          </Button>
        </span>
      }
    >
      <WidgetView {...props} isDetached={isDetached} onDetach={() => setDetached(true)} />
    </NewWindow>
  );
}

/**
 * Shared by all renders, so that a table without a question keeps the same reference for its rows.
 */
const NONE: MonitoredRow[] = [];

interface WidgetViewProps extends MonitoringTableWidgetProps {
  isDetached: boolean;
  onDetach: () => void;
}

function WidgetView({
  dashboardId,
  widget,
  isDense,
  foldsFilters,
  isDetached,
  onDetach,
}: WidgetViewProps) {
  const mayEdit = useLive(() => !inject('userService').getUser().isMinion());
  const isInSight = useIsInSight();
  const [ref, isSeen] = useSeen();
  const [isDeleting, setDeleting] = useState(false);
  const [hasFilters, setFilters] = useState(false);
  const [isSelecting, setSelecting] = useState(false);
  // Rows can be ticked only in a static table whose custom filter is hidden. For others the menu
  // gets no selection and the table stays out of selecting, whatever `isSelecting` says.
  const isPicked = widget.type === 'STATIC_TABLE' && widget.custom_filter?.visibility === 'HIDDEN';
  const section = useRef<HTMLElement>(null);
  const { isNew } = widget;
  useEffect(() => {
    // Only a new table is brought into view; with 'nearest' the page stays where it is if the
    // table is already visible.
    if (isNew) section.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [isNew]);
  const isOfSites = widget.entity_name === 'AGENT';
  const question = rowsQuestion(widget);
  // In its own window a table counts as shown even when the dashboard is out of sight; in the tile
  // it must be both in sight and seen. Only detached tables of devices are independent, those of
  // sites never.
  const reply = useMonitoredRows(question, {
    isShown: isDetached || (isInSight && isSeen),
    isIndependent: isDetached && !isOfSites,
  });
  const { answer, isLoading, hasFailed, askAgain } = reply;
  // Undefined rows mean that no answer is there yet. Without a question none will come, so the
  // empty list stands in and the table shows as empty instead of waiting.
  const rows = useRowsAtRest(question ? answer?.rows : NONE, section);
  // Counts devices or sites, not lines: rows with the ids 5, 5 and 8 give 2. It stays undefined
  // without rows, and then, as with 0, the menu offers no download.
  const count = rows && new Set(rows.map(({ id }) => id)).size;
  // A detached table has no filter button, so its filters must never be folded: nobody could open
  // them there.
  const hasFunnel = foldsFilters && !isDetached;
  // Stands after the hooks, whose order has to stay the same on each render. The table is
  // unmounted meanwhile, so a deletion that is called off brings it back with an empty selection.
  if (isDeleting) {
    return (
      <section className="tvx-widget tvx-widget--leaving">
        <Label color="dark-gray">{translate('MONITORING_TABLE.DELETING')}</Label>
      </section>
    );
  }
  return (
    <HistoryModalManager>
      <TableHandlersContext>
        {({ exportCSV }) => (
          <section
            ref={(element) => {
              // The element is needed twice: here for scrolling and for `useRowsAtRest`, below for
              // `useSeen`. React passes null when the section goes, so both learn of it.
              section.current = element;
              ref(element);
            }}
            className="tvx-widget"
            aria-label={widget.name}
          >
            <TableHeading
              widget={widget}
              count={count}
              hasMore={answer?.hasMore ?? false}
              readAt={answer?.readAt}
              isLoading={isLoading && !answer}
              // Without any answer yet, the table itself says so.
              hasFailed={hasFailed && answer !== undefined}
            >
              <span className="tvx-widget__tools">
                {hasFunnel && (
                  <Button
                    type="navigation"
                    height="small"
                    aria-label={translate('MONITORING_TABLE.FILTERS')}
                    aria-pressed={hasFilters}
                    onClick={() => setFilters(!hasFilters)}
                  >
                    <SvgIcon iconName="filter" size={2} />
                  </Button>
                )}
                <WidgetDropdownMenu
                  dashboardId={dashboardId}
                  widget={widget}
                  mayEdit={mayEdit}
                  selection={
                    isPicked
                      ? { isOn: isSelecting, toggle: () => setSelecting(!isSelecting) }
                      : undefined
                  }
                  onDetach={isDetached ? undefined : onDetach}
                  onDownload={count ? exportCSV : undefined}
                  onDeleting={setDeleting}
                />
              </span>
            </TableHeading>
            {widget.configuration.columns.length === 0 ? (
              <NoColumns
                dashboardId={dashboardId}
                widget={widget}
                mayEdit={mayEdit}
                onDeleting={setDeleting}
              />
            ) : (
              <MonitoringTable
                dashboardId={dashboardId}
                widget={widget}
                rows={rows}
                isSelecting={isPicked && isSelecting}
                onSelected={() => setSelecting(false)}
                isDense={isDense && !isDetached}
                areFiltersFolded={hasFunnel && !hasFilters}
                // The heading tells how old rows are: a notice above them would move them.
                hasFailed={hasFailed && !rows}
                onTryAgain={askAgain}
              />
            )}
          </section>
        )}
      </TableHandlersContext>
    </HistoryModalManager>
  );
}
