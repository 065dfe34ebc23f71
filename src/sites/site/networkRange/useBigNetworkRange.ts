import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { type RangeWarning, rangeWarningOf, siteNetworks } from './watchedNetwork';

/** A site that was told no limit. */
const USUAL_LIMIT = 22;

/** Whether a site watches only a part of a network. Who knows that already says so, and nothing is asked. */
export function useBigNetworkRange(siteId: number, partiallyScanned?: boolean): RangeWarning {
  const greatestNetmask = useLive(
    () => inject('agentService').getAgent(siteId)?.getFeature('big_networks')?.value ?? USUAL_LIMIT,
  );
  const isKnown = partiallyScanned !== undefined;
  const { answer = {} } = useAnswer(isKnown ? undefined : siteNetworks(siteId));
  const warning = rangeWarningOf(answer, greatestNetmask);
  return isKnown
    ? { ...warning, show: partiallyScanned, showExamples: !partiallyScanned }
    : warning;
}
