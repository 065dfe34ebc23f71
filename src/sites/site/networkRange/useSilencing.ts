import { useState } from 'react';
import { useWrite } from '@/api/useWrite';
import { setBigNetworksAlertFlag } from '@/requests/sites/siteSettingRequests';
import './networkRange.texts';
import { siteNetworks } from './watchedNetwork';

/** Takes the warning about the network of a site away, for everybody and for good. */
export function useSilencing(siteId: number) {
  const [isSilenced, setSilenced] = useState(false);
  const { run, isBusy } = useWrite(() => setBigNetworksAlertFlag(siteId, 'SILENT'), {
    failed: 'AGENT.NETWORK_MONITORING_ISSUE.NOT_SILENCED',
    renews: [siteNetworks(siteId)],
  });
  async function silence(): Promise<boolean> {
    const isAccepted = await run();
    if (isAccepted) setSilenced(true);
    return isAccepted;
  }
  return { silence, isSilenced, isBusy };
}
