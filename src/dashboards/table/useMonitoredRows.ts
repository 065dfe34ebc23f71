import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { usePollingOnState } from '@/components/usePollingOnState';
import { now, ONE_MINUTE } from '@/platform/dates';
import type { MonitoredRows } from './monitoredRows';

const POLLING_INTERVAL = 120_000;

interface Sight {
  /** Somebody can see the table. */
  isShown: boolean;
  /** It stands in a window of its own, and polls whatever the main one shows. */
  isIndependent: boolean;
}

/** The rows of a table, which follow the service as long as somebody can see them. */
export function useMonitoredRows(
  question: Question<MonitoredRows> | undefined,
  { isShown, isIndependent }: Sight,
) {
  // Without its question a table would be empty: one that was seen keeps it while it is away.
  const [wasShown, setShown] = useState(isShown);
  if (isShown && !wasShown) setShown(true);
  const reply = useAnswer(wasShown ? question : undefined);
  const isMissed = useRef(false);
  const waitsSince = useRef<number>(undefined);

  const poll = () => {
    if (!isShown) {
      isMissed.current = wasShown;
      return;
    }
    if (reply.isLoading) {
      waitsSince.current ??= now();
      // What hasn't come for so long never will, and a wall would stand still.
      if (now() - waitsSince.current < ONE_MINUTE) return;
    }
    waitsSince.current = undefined;
    reply.askAgain();
  };
  const restart = usePollingOnState(
    poll,
    {
      stateName: isIndependent ? '*' : 'app.monitoringDashboard',
      interval: POLLING_INTERVAL,
    },
    [JSON.stringify(question?.key)],
  );
  const makeUp = useEffectEvent(() => {
    if (!isMissed.current) return;
    isMissed.current = false;
    reply.askAgain();
    restart();
  });
  useEffect(() => {
    if (isShown) makeUp();
  }, [isShown]);
  return reply;
}
