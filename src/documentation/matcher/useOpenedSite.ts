import { useRouter } from '@uirouter/react';
import { useEffect, useState } from 'react';
import { isGivenUp, logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { fetchCurrentAgentResourcesProView } from '@/sites/siteResources';

/** Opens a site for a screen that stands outside of it, and closes it when the screen goes. */
export function useOpenedSite(siteId: number) {
  const { globals } = useRouter();
  const [attempt, setAttempt] = useState(0);
  const [opened, setOpened] = useState<'LOADING' | 'READY' | 'FAILED'>('LOADING');

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew
  useEffect(() => {
    let isHere = true;
    fetchCurrentAgentResourcesProView(siteId).then(
      () => isHere && setOpened('READY'),
      (error) => {
        if (!isHere || isGivenUp(error)) return;
        logFailure('The site was not opened', error);
        setOpened('FAILED');
      },
    );
    return () => {
      isHere = false;
      // A device of it was opened: the site goes on, with its devices read anew.
      if (`${globals.current.name}.`.startsWith('app.agent.')) return;
      inject('agentService').cleanCurrentAgent();
      inject('deviceService').clearData();
    };
  }, [siteId, attempt, globals]);

  return {
    answer: opened === 'READY' || undefined,
    hasFailed: opened === 'FAILED',
    askAgain() {
      setOpened('LOADING');
      setAttempt(attempt + 1);
    },
  };
}
