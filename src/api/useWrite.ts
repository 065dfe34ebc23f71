import { useState } from 'react';
import { useLifetime } from '@/platform/lifetime';
import { type Refused, type TellRefusal, tellRefusal, type WriteOptions, write } from './write';

interface ControlOptions extends WriteOptions {
  /** The control shows `refusal` itself, as long as it can be seen; without it a notice tells. */
  showsRefusal?: boolean | (() => boolean);
}

/**
 * A write behind a control. While it runs `isBusy` is true and `wanted` is what the person has chosen;
 * then the control shows again what is known, which a refusal has left as it was.
 *
 *   const alerts = useWrite((isOn: boolean) => setAlerts(siteId, isOn), { failed: 'ALERTS.NOT_SET' });
 *   <Button loading={alerts.isBusy} onClick={() => void alerts.run(!areOn)} />
 */
export function useWrite<Args extends readonly unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  { showsRefusal, ...options }: ControlOptions,
) {
  const screen = useLifetime();
  const [running, setRunning] = useState<Args>();
  const [refusal, setRefusal] = useState<Refused>();

  const tell: TellRefusal = (what, reason) => {
    const isShown = typeof showsRefusal === 'function' ? showsRefusal() : showsRefusal;
    if (isShown && !screen.aborted) setRefusal({ what, reason });
    else tellRefusal(what, reason);
  };

  async function run(...args: Args): Promise<boolean> {
    if (running) return false;
    setRunning(args);
    setRefusal(undefined);
    const isAccepted = await write(() => action(...args), options, tell);
    setRunning(undefined);
    return isAccepted;
  }

  return {
    run,
    isBusy: running !== undefined,
    wanted: running?.[0] as Args[0],
    refusal,
    forgetRefusal: () => setRefusal(undefined),
  };
}
