import { useSelector } from 'react-redux';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { type RootState, store } from '@/domain/core/store';
import { handleFetchingAgentVariableCount } from '@/requests/scripts/driverRequests';
import { customDriverAssociationsSelectors } from '../associations/associationsSelectors';
import { driverAssociationsActions } from '../associations/driverAssociationsActions';

/** How many variables the scripts of a site have, and how many they may. */
export const scriptUsage = question('scriptUsage', async (lifetime, siteId: number) => {
  const { data } = await handleFetchingAgentVariableCount(siteId, lifetime);
  const { value, limit } = data;
  if (!Number.isFinite(value) || !Number.isFinite(limit)) {
    throw new Error('The variables of scripts are not counted');
  }
  // A site that may have none has none left.
  const percentage = limit > 0 ? (value / limit) * 100 : 100;
  return { value, limit, percentage, isFull: value >= limit };
});

const ofSite = (name: string, enabled: boolean) =>
  question(name, (lifetime, agentId: number) =>
    store.dispatch(
      driverAssociationsActions.fetchCustomDriversAssociationWithStatus(
        { agentId, enabled },
        lifetime,
      ),
    ),
  );

/** Much may have changed since the site was opened; the store keeps what they answer. */
export const runningScripts = ofSite('runningScripts', true);
export const stoppedScripts = ofSite('stoppedScripts', false);

export function useStoppedCount(siteId: number): number {
  useAnswer(stoppedScripts(siteId));
  return useSelector(
    (state: RootState) =>
      customDriverAssociationsSelectors.selectFailedAssociationsByAgentId(state, siteId).length,
  );
}
