/*
 * Gives the menu entry that opens FixIssuesPopup for a table, as a list of one item or none, so a
 * caller can join it to other items without a check of its own.
 */
import type { MenuItem } from '@/kit/DropdownMenu';
import { openLayer } from '@/kit/layers/openLayer';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { FixIssuesPopup } from './FixIssuesPopup';
import { translate } from './overlayLinks.texts';

/** Only tables of ready-made sets have devices that may lack their sensors. */
export const fixIssuesItem = (widget: DashboardWidget): MenuItem[] =>
  widget.configuration.overlay_id === undefined || !widget.custom_filter
    ? []
    : [
        {
          title: translate('MONITORING_DASHBOARDS.FIX_ISSUES.TITLE'),
          onClick: () => void openLayer(FixIssuesPopup, { widget }),
        },
      ];
