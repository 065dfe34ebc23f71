import { useEffect, useState } from 'react';
import { logFailure } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import type { Reply } from '@/api/useAnswer';
import { sessionLifetime } from '@/platform/lifetime';
import { monitoringDashboardHandler } from '@/requests/dashboards/dashboardRequests';
import { type MonitoringDashboard, monitoringDashboards } from '@/requests/dashboards/dashboards';
import { translate } from '../dashboards.texts';

/** One for each session: whoever leaves while it runs, and comes back, waits for the same dashboard. */
const underWay = new WeakMap<AbortSignal, Promise<void>>();

async function createOnce(): Promise<void> {
  const session = sessionLifetime.signal;
  const creation = underWay.get(session) ?? create();
  underWay.set(session, creation);
  await creation;
  underWay.delete(session);
}

async function create(): Promise<void> {
  try {
    await monitoringDashboardHandler.createDashboard(
      translate('MONITORING_DASHBOARDS.DEFAULT_NAME'),
    );
    renewAnswers([monitoringDashboards]);
  } catch (error) {
    logFailure('There is no first dashboard:', error);
  }
}

/**
 * Whoever comes without any dashboard gets one. Whoever deletes the last one doesn't. Returns whether it
 * is on its way.
 */
export function useFirstDashboard(
  { answer, isLoading }: Pick<Reply<MonitoringDashboard[]>, 'answer' | 'isLoading'>,
  mayEdit: boolean,
): boolean {
  const [countAtFirst, setCount] = useState<number>();
  const [isCreating, setCreating] = useState(false);
  if (countAtFirst === undefined && answer && !isLoading) setCount(answer.length);
  const isMissing = countAtFirst === 0 && mayEdit;
  useEffect(() => {
    if (!isMissing) return;
    let isHere = true;
    // Development runs effects twice, one right after the other: only the one that stays creates.
    queueMicrotask(async () => {
      if (!isHere) return;
      setCreating(true);
      await createOnce();
      if (isHere) setCreating(false);
    });
    return () => {
      isHere = false;
    };
  }, [isMissing]);
  return isCreating;
}
