/*
 * Turns a widget's stored columns into those of the table, shows the rows and sends changes of
 * columns and order back to be saved. A new order shows at once from local state, until the stored
 * one takes over again. The ticked rows live here, while the parent decides whether ticking is on.
 * Two contexts pass the entity and the renewal of rows down to what is drawn inside.
 */
import { useMemo, useState } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { TableWrapper } from '@/components/table/TableWrapper';
import { CallToActionContext } from '@/components/variables/callToActionContext';
import { DeviceRowsContext } from '@/inventory/devices/DeviceRowsContext';
import type { SortRule } from '@/kit/table/sortedRowModel';
import { latestLifetime, runAfter } from '@/platform/lifetime';
import { track } from '@/platform/track';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { columnOf, sortingOf } from './columnOf';
import { deviceRows } from './deviceRows';
import { EmptyTable } from './EmptyTable';
import type { MonitoredRow } from './monitoredRow';
import { RemoveFromTable } from './RemoveFromTable';
import { useColumnSaving } from './useColumnSaving';

interface MonitoringTableProps {
  dashboardId: number;
  widget: DashboardWidget;
  /** Absent until the first answer. */
  rows: readonly MonitoredRow[] | undefined;
  /** Ticked devices can be removed. */
  isSelecting: boolean;
  /**
   * Called after ticked rows were removed, so that the parent can end the selecting.
   */
  onSelected: () => void;
  isDense: boolean;
  areFiltersFolded: boolean;
  hasFailed: boolean;
  onTryAgain: () => void;
}

/**
 * One shared array, so that resetting an empty selection gives the same reference and causes no
 * change of state.
 */
const NOBODY: readonly MonitoredRow[] = [];
/** What a panel beside the table has changed is asked for anew. */
const monitoredDevices = {
  onDeviceUpdate: () => renewAnswers([deviceRows]),
  onDeviceDelete: () => renewAnswers([deviceRows]),
};
/**
 * Rows are told apart by `key`, because several can share the `id` of one device.
 */
const keyOf = ({ key }: MonitoredRow) => key;

export function MonitoringTable({ dashboardId, widget, ...table }: MonitoringTableProps) {
  const { name, entity_name, configuration } = widget;
  const { columns: stored, overlay_id, category } = configuration;
  // Kept between renders, so the table gets new column objects only when the configuration or
  // entity changes.
  const columns = useMemo(
    () => stored.map((one) => columnOf(one, { entity: entity_name, overlayId: overlay_id })),
    [stored, entity_name, overlay_id],
  );
  const storedOrder = useMemo(() => sortingOf(stored), [stored]);
  /** Until the service has taken it. */
  const [chosenOrder, chooseOrder] = useState<readonly SortRule[]>();
  // The user's choice goes first; without one the order stored in the columns holds.
  const sortBy = chosenOrder ?? storedOrder;
  // Takes the columns and order as they are now, so each call below passes only the part that
  // changes.
  const save = useColumnSaving(dashboardId, widget, { columns, sortBy });
  const panels = useRowPanels();
  // Made once for each mounted table, so that successive filter changes share it instead of
  // starting afresh on each render.
  const [latest] = useState(() => latestLifetime());
  const [selected, select] = useState<readonly MonitoredRow[]>(NOBODY);
  // The panel knows the device, of which a table may have several lines.
  const openRow = table.rows?.find((row) => row.id === panels.openRow)?.key;
  const callToAction = useMemo(
    () => ({ entityName: entity_name ?? ('DEVICE' as const), category }),
    [entity_name, category],
  );
  return (
    <CallToActionContext value={callToAction}>
      <DeviceRowsContext value={monitoredDevices}>
        <TableWrapper
          aria-label={name}
          columns={columns}
          data={table.rows}
          rowId={keyOf}
          openRow={openRow}
          selected={table.isSelecting ? selected : undefined}
          onSelect={select}
          actions={
            widget.custom_filter && (
              <RemoveFromTable
                dashboardId={dashboardId}
                widget={widget}
                selected={selected}
                onRemoved={() => {
                  // The removed rows must not stay ticked, or they would still be in the selection
                  // the next time.
                  select(NOBODY);
                  table.onSelected();
                }}
              />
            )
          }
          isDense={table.isDense}
          areFiltersFolded={table.areFiltersFolded}
          hasFailed={table.hasFailed}
          onTryAgain={table.onTryAgain}
          hasMultiSort
          sortBy={sortBy}
          onSortByChange={(next) => {
            // The local order is dropped once its save is through, but only if it is still the
            // latest. If A is chosen and then B, the end of A's save finds B and leaves it; only
            // the end of B's save clears it. The comparison is by reference.
            chooseOrder(next);
            void save({ sortBy: next }).then(() =>
              chooseOrder((latest) => (latest === next ? undefined : latest)),
            );
          }}
          onColumnsChange={(next) => save({ columns: next })}
          onFiltersChange={() => {
            // The open panel belongs to a row that the new filter may hide.
            panels.close();
            // Typed letters are one change.
            runAfter(500, () => track('MONITORING_DASHBOARDS_CHANGE_TABLE_HEADER'), latest());
          }}
          columnActions={ACTIONS[widget.type]}
          exportFileName={name}
          empty={<EmptyTable dashboardId={dashboardId} widget={widget} />}
        />
      </DeviceRowsContext>
    </CallToActionContext>
  );
}

/**
 * The component reads this while rendering, after the module has run, so it can stand below.
 * Columns can be renamed only in a static table.
 */
const ACTIONS = {
  STATIC_TABLE: ['PIN_COLUMN', 'RENAME_COLUMN', 'DELETE_COLUMN'],
  VARIABLE_TABLE: ['PIN_COLUMN', 'DELETE_COLUMN'],
} as const;
