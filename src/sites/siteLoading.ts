import { fetchUserAgentsDynamicData } from '@/api/siteRequests';
import { sessionLifetime } from '@/platform/lifetime';
import { takeInSites } from '@/services/takeInSites';

/** The first load of the user's sites. */
export async function fetchAgents(): Promise<void> {
  const lifetime = sessionLifetime.signal;
  takeInSites(await fetchUserAgentsDynamicData(lifetime), { isComplete: true });
}

/** A refresh; when it fails everything stays as it was and the next one tries again. */
export const fetchAgentsPolling = fetchAgents;
