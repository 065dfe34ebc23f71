import { useEffect, useEffectEvent } from 'react';
import { runEvery } from '@/platform/lifetime';
import { translate } from './components.texts';
import { ScreenStrip } from './ScreenStrip';

const A_WHILE = 15_000;

/** Over what was known before the service went silent. It is asked until it answers. */
export function ServiceSilent({ askAgain }: { askAgain: () => void }) {
  const ask = useEffectEvent(askAgain);
  useEffect(() => {
    const silence = new AbortController();
    runEvery(A_WHILE, ask, silence.signal);
    return () => silence.abort();
  }, []);
  return (
    <ScreenStrip
      variant="negative"
      firstRow={translate('CANT_CONNECT_SERVER')}
      secondRow={translate('PLEASE_TRY_AGAIN')}
    />
  );
}
