import { store } from '@/domain/core/store';
import { selectCollaborationRequestCount } from '@/domain/organizations/tableSelectors';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { renewable, runEvery, sessionLifetime } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import { fetchAgentsPolling } from './siteLoading';

const check = renewable(sessionLifetime);

/** Waits for a user's first site, or for the first that somebody offers. One check runs at a time. */
export function newAgentCheckPolling(onFound?: () => void): void {
  check.end();
  const { signal } = check;
  const look = async () => {
    await fetchAgentsPolling();
    const state = store.getState();
    const found = agentsSelectors.selectTotal(state) + selectCollaborationRequestCount(state);
    // A slower look may come after the one that found something.
    if (found === 0 || signal.aborted) return;
    check.end();
    onFound?.();
  };
  runEvery(settings.NEW_AGENT_CHECK, () => void look().catch(() => {}), signal);
}

export const cancelAgentCheckPolling = (): void => check.end();
