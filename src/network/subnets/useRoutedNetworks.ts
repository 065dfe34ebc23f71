/*
 * Gathers what a list of subnets needs: the answer, the limit, whether one may be added, and
 * functions that open the dialogs. Those dialogs renew the same question that is read here.
 */
import './subnets.texts';
import { useAnswer } from '@/api/useAnswer';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { Right } from '@/platform/right';
import { askToRemoveSubnet } from './askToRemoveSubnet';
import { RoutedNetworkPopup } from './RoutedNetworkPopup';
import { siteSubnets } from './siteSubnets';

/** The subnets of a site, and how many there may be. */
export function useRoutedNetworks(agentId: number) {
  const subnets = useAnswer(siteSubnets(agentId));
  const externalSubnetLimit = useLive(
    () => inject('agentService').getAgent(agentId)?.getFeature('external_subnet_limit')?.value ?? 0,
  );
  const count = subnets.answer?.length ?? 0;
  // A limit of 0, also used when the site or its feature is not known, never counts as full. With
  // a limit of 8, the eighth subnet does.
  const isFull = externalSubnetLimit > 0 && count >= externalSubnetLimit;
  // A refusal is the key of the text that gives the reason, not false.
  const mayAdd: Right = isFull
    ? 'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.SUBNETS_CONSUMPTION_REACHED'
    : true;
  return {
    subnets,
    externalSubnetLimit,
    mayAdd,
    openAddSubnetPopup: () => openLayer(RoutedNetworkPopup, { agentId }),
    /** Asks first. */
    async openRemoveSubnetPopup(id: number): Promise<void> {
      // An id that is not in the present answer does nothing.
      const subnet = subnets.answer?.find((one) => one.id === id);
      if (subnet) await askToRemoveSubnet(agentId, subnet);
    },
  };
}
