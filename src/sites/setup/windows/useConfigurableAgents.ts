import { useAnswer } from '@/api/useAnswer';
import type { WaitingAgent } from '@/network/discovery/discoveryService';
import { configurableAgents } from './configurableAgents';

const POLLING = 20_000;
const NONE: WaitingAgent[] = [];

/** After a failure none: whether they still wait is not known, and the next look tells. */
export function useConfigurableAgents(): WaitingAgent[] {
  const { answer = NONE, hasFailed } = useAnswer(configurableAgents(), { every: POLLING });
  return hasFailed ? NONE : answer;
}
