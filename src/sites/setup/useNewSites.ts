import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { runEvery } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import { fetchAgentsPolling } from '../siteLoading';

/** Looks for sites more often while one is set up. Others of the account may add theirs at the same time. */
export function useNewSites(isSettingUp: boolean): { id: number; name: string }[] {
  const sites = useSelector(agentsSelectors.selectAll);
  const [known] = useState(() => new Set(sites.map(({ id }) => id)));

  useEffect(() => {
    if (!isSettingUp) return;
    const setUp = new AbortController();
    const look = () => void fetchAgentsPolling().catch(() => {});
    runEvery(settings.NEW_AGENT_CHECK, look, setUp.signal);
    return () => setUp.abort();
  }, [isSettingUp]);

  return sites.flatMap(({ id, displayName }) =>
    displayName && !known.has(id) ? { id, name: displayName } : [],
  );
}
