/*
 * Decides whether a cell has a panel and returns the function that opens it, or undefined if there
 * is none. The column's id picks the panel; rows of devices, tables in a window of their own and
 * DHCP requests without the matching user feature get nothing. The panel receives the column and
 * row of the render in which the function was made.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { selectCurrentUserFeatures } from '@/domain/people/userSelectors';
import { useNewWindow } from '@/kit/layers/useNewWindow';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { isDevice, type MonitoredRow } from '../table/monitoredRow';
import { BUFFERBLOAT, DHCP_REQUESTS, IP_CONFLICT } from '../table/siteVariables';
import { BufferbloatPanel } from './BufferbloatPanel';
import { DhcpPanel } from './DhcpPanel';
import { IpConflictPanel } from './IpConflictPanel';
import type { ValuePanelProps } from './ValuePanel';

/**
 * Keyed by column id. The panel id is used both to open and to close, so it has to stay the same
 * for both.
 */
const PANELS: Readonly<Record<string, [panelId: string, Panel: ComponentType<ValuePanelProps>]>> = {
  [BUFFERBLOAT]: ['BUFFERBLOAT_SIDE_PANEL', BufferbloatPanel],
  [DHCP_REQUESTS]: ['DHCP_SIDE_PANEL', DhcpPanel],
  [IP_CONFLICT]: ['IP_CONFLICT_SIDE_PANEL', IpConflictPanel],
};

/** Opens what there is to know beyond the value of a cell, if there is more. */
export function useValuePanel(column: WidgetColumn, row: MonitoredRow): (() => void) | undefined {
  const panels = useRowPanels();
  const { canSeeDiscoveryViaDhcp } = useSelector(selectCurrentUserFeatures);
  // From a window of its own the panel would open in the main one.
  const isElsewhere = useNewWindow().document !== undefined;
  const found = PANELS[column.id];
  // The hooks stand above this first return, because React needs them in the same order on each
  // render.
  if (!found || isDevice(row) || isElsewhere) return undefined;
  if (column.id === DHCP_REQUESTS && !canSeeDiscoveryViaDhcp) return undefined;
  const [panelId, Panel] = found;
  return () =>
    panels.open(
      panelId,
      row.id,
      <Panel column={column} row={row} onClose={() => panels.close(panelId)} />,
    );
}
