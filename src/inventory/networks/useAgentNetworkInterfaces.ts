import { useAnswer } from '@/api/useAnswer';
import { useRoutedNetworks } from '@/network/subnets/useRoutedNetworks';
import { useBigNetworkRange } from '@/sites/site/networkRange/useBigNetworkRange';
import { entriesOf, watchedNetworks } from './watchedNetworks';

/** The networks and hosts that a site watches. A subnet that is added or removed shows at once. */
export function useAgentNetworkInterfaces(agentId: number, partiallyScanned?: boolean) {
  const reply = useAnswer(watchedNetworks(agentId));
  const { subnets } = useRoutedNetworks(agentId);
  const { show, greatestNetmask } = useBigNetworkRange(agentId, partiallyScanned);
  const known = reply.answer && subnets.answer && { ...reply.answer, subnets: subnets.answer };
  return {
    ...reply,
    isLoading: reply.isLoading || subnets.isLoading,
    hasFailed: reply.hasFailed || subnets.hasFailed,
    answer: known && entriesOf(known, known.subnets, { limit: greatestNetmask, isPartial: show }),
  };
}
