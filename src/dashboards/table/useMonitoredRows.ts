import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { usePollingOnState } from '@/components/usePollingOnState';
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
  const isWaiting = useRef(false);

  const poll = () => {
    if (!isShown) {
      isMissed.current = wasShown;
      return;
    }
    // What hasn't come by the second poll never will, and a wall would stand still.
    isWaiting.current = reply.isLoading && !isWaiting.current;
    if (!isWaiting.current) reply.askAgain();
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
