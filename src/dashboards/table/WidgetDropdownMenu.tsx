/*
 * Builds the menu of a table for whoever may edit it, in two groups so that deleting stands apart
 * from the rest. Renaming, rows, columns and deleting are offered to every editor, while ticks,
 * own window and download appear only when the owner passes their prop. The entries hand the
 * dashboard's id and the widget to functions that do the work elsewhere, and the menu keeps no
 * state of its own.
 */
import { DropdownMenu, type MenuGroup } from '@/kit/DropdownMenu';
import { SvgIcon } from '@/kit/SvgIcon';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { translate as translateChoose } from '../choose/choose.texts';
import { manageRows } from '../choose/manageRows';
import { translate as translateColumns } from '../columns/columns.texts';
import { manageColumns } from '../columns/ManageColumnsModal';
import { fixIssuesItem } from '../overlayLinks/fixIssuesItem';
import { deleteWidget, renameWidget } from './changeWidgets';
import { translate } from './table.texts';

interface WidgetDropdownMenuProps {
  dashboardId: number;
  widget: DashboardWidget;
  mayEdit: boolean;
  /** Ticks stand before the rows; absent where the devices weren't picked by hand. */
  selection: { isOn: boolean; toggle: () => void } | undefined;
  /** Absent in a window of its own. */
  onDetach: (() => void) | undefined;
  /** Absent while there is nothing to download. */
  onDownload: (() => void) | undefined;
  /**
   * Called with true after the confirmation and before the request, then with false when the write
   * has returned; not called at all when the question is declined.
   */
  onDeleting: (isDeleting: boolean) => void;
}

/** What can be done with a table of a dashboard. Whoever only looks has no menu. */
export function WidgetDropdownMenu({
  dashboardId,
  widget,
  mayEdit,
  selection,
  onDetach,
  onDownload,
  onDeleting,
}: WidgetDropdownMenuProps) {
  // This also takes away the entries that change nothing, such as downloading and opening a
  // window.
  if (!mayEdit) return null;
  // Optional entries are spread in as a list of one or none, so a missing prop leaves no hole in
  // `items`.
  const groups: MenuGroup[] = [
    {
      key: 'table',
      items: [
        {
          title: translate('MONITORING_TABLE.RENAME'),
          onClick: () => renameWidget(dashboardId, widget),
        },
        {
          title: translateChoose(
            `MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_${widget.entity_name ?? 'DEVICE'}S`,
          ),
          // The title above is put together from the entity: `AGENT` gives a key that ends in
          // `MANAGE_AGENTS`, and a widget without `entity_name` counts as `DEVICE`. Another kind
          // of entity needs a text under such a key.
          onClick: () => manageRows(dashboardId, widget),
        },
        {
          title: translateColumns('MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_COLUMNS'),
          onClick: () => manageColumns(dashboardId, widget),
        },
        ...(selection
          ? [
              {
                title: translate(
                  selection.isOn
                    ? 'MONITORING_TABLE.KEEP_DEVICES'
                    : 'MONITORING_TABLE.REMOVE_DEVICES',
                ),
                onClick: selection.toggle,
              },
            ]
          : []),
        ...fixIssuesItem(widget),
        ...(onDetach
          ? [{ title: translate('MONITORING_TABLE.OPEN_IN_WINDOW'), onClick: onDetach }]
          : []),
        ...(onDownload
          ? [{ title: translate('MONITORING_TABLE.DOWNLOAD'), onClick: onDownload }]
          : []),
      ],
    },
    {
      key: 'delete',
      items: [
        {
          title: translate('MONITORING_TABLE.DELETE'),
          actionType: 'negative',
          // `void` drops the promise, since a click handler has no use for it; progress reaches
          // the owner through `onDeleting`.
          onClick: () => void deleteWidget(dashboardId, widget, onDeleting),
        },
      ],
    },
  ];
  return (
    <span data-testid="dropdown-edit-widget-menu">
      <DropdownMenu
        title={({ active }) => (
          <SvgIcon iconName="table-menu" size={2} color={active ? 'light-blue' : 'medium-gray'} />
        )}
        aria-label={translate('MONITORING_TABLE.MENU', { name: widget.name })}
        stopClickEventPropagation
        closesOnClick
        groups={groups}
      />
    </span>
  );
}
