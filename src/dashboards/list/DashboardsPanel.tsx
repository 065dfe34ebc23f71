/*
 * Side panel that holds the button for a new dashboard, a heading, a notice of failure and the
 * list, in a box that folds to a narrow strip. The box tells its content by `isFolded` which form
 * to take. Each toggle is stored per user in local storage and read back when the panel mounts
 * again.
 */
import { useState } from 'react';
import { useMediaQuery } from '@/components/useMediaQuery';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { ResizableBox } from '@/kit/layers/ResizableBox';
import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { translate } from '../dashboards.texts';
import { AddDashboardControl } from './AddDashboardControl';
import { useDashboards } from './DashboardsContext';
import { DashboardsList } from './DashboardsList';
import './DashboardsPanel.css';

/**
 * A function, because the user is looked up when the entry is read or written, not while the
 * module loads.
 */
const entry = () => `tarvex.user${inject('userService').getUser().id}.dashboard_layout`;

export function DashboardsPanel({ hasFailed }: { hasFailed: boolean }) {
  const { dashboards, mayEdit } = useDashboards();
  const isPhone = useMediaQuery('(max-width: 700px)');
  // Read once, when the panel mounts; later toggles are stored but don't change this value. 'FULL'
  // is the fallback, so the panel begins open for a user without an entry.
  const [isInitialOpen] = useState(() => $localStorage.get(entry(), 'FULL', true) === 'FULL');
  return (
    <ResizableBox
      className="tvx-dashboards"
      collapsedWidth={70}
      border={false}
      open={isPhone || undefined}
      isInitialOpen={isInitialOpen}
      onToggleBox={(isOpen) => $localStorage.set(entry(), isOpen ? 'FULL' : 'SMALL', true)}
    >
      {(isFolded) => (
        <nav
          className={classNames(
            'tvx-dashboards__content',
            isFolded && 'tvx-dashboards__content--folded',
          )}
          aria-label={translate('MONITORING_DASHBOARDS.DASHBOARDS')}
        >
          {mayEdit && (
            <AddDashboardControl
              label={translate('MONITORING_DASHBOARDS.ADD')}
              isFolded={isFolded}
            />
          )}
          {!isFolded && dashboards.length > 0 && (
            <Label size="small" color="medium-gray" className="tvx-dashboards__title">
              {translate('MONITORING_DASHBOARDS.DASHBOARDS')}
            </Label>
          )}
          {hasFailed && !isFolded && <Label>{translate('SOMETHING_WENT_WRONG')}</Label>}
          <DashboardsList isFolded={isFolded} />
        </nav>
      )}
    </ResizableBox>
  );
}
