/*
 * Counts taps on the sign-in and, at the tenth, fetches and opens the selector of environments.
 * What is chosen there becomes the hook's state, which the form reads back as host and endpoint.
 */
import { useRef, useState } from 'react';
import { fetchScript } from '@/kit/fetchScript';
import { latestLifetime, runAfter } from '@/platform/lifetime';
import type { Environment } from './EnvironmentSelector';

const TAPS = 10;
const LONGEST_PAUSE = 1000;

/** Ten quick taps on the sign-in let testers and support choose where the service is. */
export function useEnvironment() {
  const [{ host, endpoint }, setEnvironment] = useState<Environment>({});
  // A ref, because counting a tap need not draw the form again.
  const displayEnvironmentsCounter = useRef(0);
  const [nextPause] = useState(() => latestLifetime());

  const displayEnvironments = async () => {
    const pause = nextPause();
    displayEnvironmentsCounter.current += 1;
    if (displayEnvironmentsCounter.current < TAPS) {
      runAfter(LONGEST_PAUSE, () => (displayEnvironmentsCounter.current = 0), pause);
      return;
    }
    const { openEnvironmentSelector } = await fetchScript(() => import('./EnvironmentSelector'));
    openEnvironmentSelector(host, setEnvironment);
  };
  // An endpoint typed by hand wins over a chosen host; it is also returned alone, so that callers
  // can tell the two apart.
  return { host: endpoint ?? host, endpoint, displayEnvironments };
}
