import { useAnswer } from '@/api/useAnswer';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { RoutedNetworkPopup } from './RoutedNetworkPopup';
import { siteSubnets } from './siteSubnets';

/** The subnets of a site, and how many there may be. */
export function useRoutedNetworks(agentId: number) {
  const subnets = useAnswer(siteSubnets(agentId));
  const externalSubnetLimit = useLive(
    () => inject('agentService').getAgent(agentId)?.getFeature('external_subnet_limit')?.value ?? 0,
  );
  return {
    subnets,
    externalSubnetLimit,
    openAddSubnetPopup: () => openLayer(RoutedNetworkPopup, { agentId }),
  };
}
