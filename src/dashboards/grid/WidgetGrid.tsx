import { useState } from 'react';
import { GridLayout } from 'react-grid-layout';
import { useAnswer } from '@/api/useAnswer';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Apart } from '@/kit/Apart';
import { dashboardWidgets } from '@/requests/dashboards/dashboards';
import { MonitoringTableWidget } from '../table/MonitoringTableWidget';
import { COLUMNS, layoutOf, storeLayout } from './storedLayout';
import './WidgetGrid.css';

interface WidgetGridProps {
  dashboardId: number;
  dashboardName: string;
  /** Pixels. */
  width: number;
}

const GRID = { cols: COLUMNS, rowHeight: 190, margin: [16, 16] } as const;
/** The hack would write styles into the page, which its content policy forbids. */
const DRAG = {
  handle: '.tvx-widget__heading',
  cancel: 'button, a, input, [popover], dialog',
  enableUserSelectHack: false,
};
/** A finger scrolls from the rest of the heading. */
const TOUCH_DRAG = { ...DRAG, handle: '.tvx-widget__icon' };
const RESIZE = { enableUserSelectHack: false };
/** All stand below one another, and stay there. */
const PHONE = {
  gridConfig: { cols: 1, rowHeight: 480, margin: [16, 16], containerPadding: [8, 8] },
  dragConfig: { enabled: false },
  resizeConfig: { enabled: false, handles: [] },
} as const;
/** Higher tiles have room for rows of the usual height. */
const DENSE_ROWS = 2;

/** Tables as tiles that people move and size; on a phone one below the other. */
export function WidgetGrid({ dashboardId, dashboardName, width }: WidgetGridProps) {
  // It outlives the page, so it asks by itself.
  const widgets = useAnswer(dashboardWidgets()).answer?.[dashboardId] ?? [];
  const isPhone = useMediaQuery('(max-width: 700px)');
  const isTouched = useMediaQuery('(pointer: coarse)');
  const [, draw] = useState({});
  const tiles = layoutOf(
    dashboardId,
    widgets.map(({ id }) => id),
  );
  const isLow = (at: number) => (tiles[at]?.h ?? DENSE_ROWS) <= DENSE_ROWS;
  const tables = widgets.map((widget, at) => (
    <div key={widget.id} className="tvx-grid-tile">
      <Apart>
        <MonitoringTableWidget
          dashboardId={dashboardId}
          dashboardName={dashboardName}
          widget={widget}
          isDense={!isPhone && isLow(at)}
          foldsFilters={isPhone || isLow(at)}
        />
      </Apart>
    </div>
  ));
  // An empty arrangement would be stored in place of the one that people have made.
  if (widgets.length === 0) return null;
  // Also on a phone: the tables stay the same when the window gets narrow, with their own windows and filters.
  return (
    <GridLayout
      width={width}
      layout={isPhone ? tiles.map(({ i }, y) => ({ i, x: 0, y, w: 1, h: 1 })) : tiles}
      gridConfig={GRID}
      dragConfig={isTouched ? TOUCH_DRAG : DRAG}
      resizeConfig={RESIZE}
      {...(isPhone && PHONE)}
      onLayoutChange={(next) => {
        if (isPhone) return;
        storeLayout(dashboardId, next);
        draw({});
      }}
    >
      {tables}
    </GridLayout>
  );
}
