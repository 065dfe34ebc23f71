import { type ReactNode, useState } from 'react';
import { useLifetime } from '@/platform/lifetime';
import { OutcomeContext, type ToldOutcome, tellAnywhere } from './outcomeContext';

/** Stands around a list and what can be done with its selection; an `OutcomeCard` inside tells how it went. */
export function WithOutcome({ children }: { children: ReactNode }) {
  const screen = useLifetime();
  const [told, setTold] = useState<ToldOutcome>();

  function tell(latest: ToldOutcome): void {
    const isShown = latest.outcome.failed.length > 0 && !screen.aborted;
    setTold(isShown ? latest : undefined);
    if (!isShown) tellAnywhere(latest);
  }

  return (
    <OutcomeContext value={{ told, tell, close: () => setTold(undefined) }}>
      {children}
    </OutcomeContext>
  );
}
