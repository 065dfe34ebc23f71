/*
 * Shows one dashboard as a sortable list item: a button that selects it and, for those who may
 * edit, a menu and a grip. Selection, rights and running deletions come from the context, while
 * the surrounding list handles the drop. While its dashboard is being deleted, a spinner takes the
 * place of the tools.
 */
import { useSortable } from '@dnd-kit/sortable';
import { useState } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { track } from '@/platform/track';
import type { MonitoringDashboard } from '@/requests/dashboards/dashboards';
import { translate } from '../dashboards.texts';
import { useDashboards } from './DashboardsContext';
import { getInitialChars } from './dashboardName';
import { EditDashboardMenu } from './EditDashboardMenu';

interface DashboardEntryProps {
  dashboard: MonitoringDashboard;
  isFolded: boolean;
}

export function DashboardEntry({ dashboard, isFolded }: DashboardEntryProps) {
  const { id, name } = dashboard;
  const { selected, select, leaving, mayEdit } = useDashboards();
  // Held here and not only in the menu, because the whole entry gets another class while the menu
  // is open.
  const [isMenuOpen, setMenuOpen] = useState(false);
  // The whole entry is what moves, but only the grip gets the listeners, so pressing the name
  // selects and never starts a drag. Of `transform` just y is used, which keeps the entry in its
  // column.
  const { setNodeRef, setActivatorNodeRef, attributes, listeners, transform, isDragging } =
    useSortable({ id, disabled: !mayEdit || isFolded });
  const isSelected = selected?.id === id;
  return (
    <li
      ref={setNodeRef}
      className={classNames(
        'tvx-dashboards__entry',
        isSelected && 'tvx-dashboards__entry--selected',
        isDragging && 'tvx-dashboards__entry--dragged',
        isMenuOpen && 'tvx-dashboards__entry--edited',
      )}
      style={transform ? { transform: `translateY(${transform.y}px)` } : undefined}
    >
      <button
        type="button"
        aria-current={isSelected || undefined}
        aria-label={name}
        title={name}
        onClick={() => {
          track('MONITORING_DASHBOARDS_SELECT');
          select(id);
        }}
      >
        {isFolded ? getInitialChars(name) : name}
      </button>
      {leaving.has(id) && <Spinner width={20} />}
      {mayEdit && !isFolded && !leaving.has(id) && (
        <span className="tvx-dashboards__tools">
          <EditDashboardMenu dashboard={dashboard} onVisibilityChange={setMenuOpen} />
          <button
            type="button"
            ref={setActivatorNodeRef}
            className="tvx-dashboards__grip"
            {...attributes}
            {...listeners}
            aria-label={translate('MONITORING_DASHBOARDS.MOVE', { name })}
          >
            <SvgIcon iconName="grip" size={2} />
          </button>
        </span>
      )}
    </li>
  );
}
