import { useEffect, useState } from 'react';
import { logFailure } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import type { Reply } from '@/api/useAnswer';
import { monitoringDashboardHandler } from '@/requests/dashboards/dashboardRequests';
import { type MonitoringDashboard, monitoringDashboards } from '@/requests/dashboards/dashboards';
import { translate } from '../dashboards.texts';

/** Whoever comes without any dashboard gets one. Whoever deletes the last one doesn't. */
export function useFirstDashboard(
  { answer, isLoading }: Reply<MonitoringDashboard[]>,
  mayEdit: boolean,
): void {
  const [countAtFirst, setCount] = useState<number>();
  if (countAtFirst === undefined && answer && !isLoading) setCount(answer.length);
  const isMissing = countAtFirst === 0 && mayEdit;
  useEffect(() => {
    if (!isMissing) return;
    let isHere = true;
    // Development runs effects twice, one right after the other: only the one that stays creates.
    queueMicrotask(async () => {
      if (!isHere) return;
      try {
        await monitoringDashboardHandler.createDashboard(
          translate('MONITORING_DASHBOARDS.DEFAULT_NAME'),
        );
        renewAnswers([monitoringDashboards]);
      } catch (error) {
        logFailure('There is no first dashboard:', error);
      }
    });
    return () => {
      isHere = false;
    };
  }, [isMissing]);
}
