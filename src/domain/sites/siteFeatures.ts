import { logFailure } from '@/api/failure';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { takeInSites } from '@/domain/sites/takeInSites';
import { sessionLifetime } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import { getAgentsFeatures } from '@/requests/sites/siteFeatureRequests';
import type { AppThunk } from '../core/store';

/** When this fails the sites keep what is known of them: they must not seem to have lost it. */
const refresh =
  (which: { agentId?: number; size?: number }, failure: string): AppThunk<Promise<void>> =>
  async () => {
    const asked = beforeAsking();
    try {
      const { data } = await getAgentsFeatures(which, sessionLifetime.signal);
      takeInSites(data.agents.data, { asked, isPartial: true });
    } catch (error) {
      logFailure(failure, error);
    }
  };

/** What was booked for every site. */
export const updateAgentsFeatures = () =>
  refresh(
    { size: settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE },
    'Error - Failed to update agents features',
  );

export const updateCurrentAgentFeature = (agentId: number) =>
  refresh({ agentId }, `Error - Failed to update features for agent ${agentId}`);
