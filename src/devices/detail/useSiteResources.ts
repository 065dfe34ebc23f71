import { useEffect, useEffectEvent, useState } from 'react';
import { isGivenUp, logFailure } from '@/api/failure';
import { AgentLoadedAction } from '@/domain/core/presentation/presentationActions';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { fetchCurrentAgentResourcesProView } from '@/sites/siteResources';

const isHere = (id: number) => Boolean(inject('deviceService').getDevice(id));

/**
 * Opens the site of a device that is shown beside lists of many sites. A site that is open already stays
 * as it is: somebody may look at it.
 */
export function useSiteResources(
  { id, agent_id }: Pick<Device, 'id' | 'agent_id'>,
  onLoadingEnd?: () => void,
): { state: 'LOADING' | 'READY' | 'FAILED'; loadAgain: () => void } {
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<'LOADING' | 'READY' | 'FAILED'>(() =>
    isHere(id) ? 'READY' : 'LOADING',
  );
  const tellEnd = useEffectEvent(() => onLoadingEnd?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew
  useEffect(() => {
    const panel = new AbortController();
    // Back from another screen, the panel is there again and its site is not.
    if (!isHere(id)) setState('LOADING');
    const { setCurrentDeviceId } = inject('deviceDetailService');
    setCurrentDeviceId(id);
    void openSite(id, agent_id).then((isOpen) => {
      if (panel.signal.aborted) return;
      setState(isOpen ? 'READY' : 'FAILED');
      runAfter(0, tellEnd, panel.signal);
    });
    return () => {
      panel.abort();
      setCurrentDeviceId(null);
    };
  }, [id, agent_id, attempt]);

  return {
    state,
    loadAgain() {
      setState('LOADING');
      setAttempt(attempt + 1);
    },
  };
}

async function openSite(deviceId: number, siteId: number): Promise<boolean> {
  if (isHere(deviceId)) return true;
  try {
    await fetchCurrentAgentResourcesProView(siteId);
    const site = inject('agentService').getAgent(siteId);
    if (site) store.dispatch(AgentLoadedAction(site));
    return !inject('deviceService').data.error;
  } catch (error) {
    if (!isGivenUp(error)) logFailure('The site of a device was not opened', error);
    // Something that can be done without may be what is missing.
    return isHere(deviceId);
  }
}
