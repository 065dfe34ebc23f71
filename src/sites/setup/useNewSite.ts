/*
 * Compares the sites in the store with those of the first render, while polling runs until the
 * set-up ends or the component goes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { runEvery } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import { fetchAgentsPolling } from '../siteLoading';

/** Looks for sites more often while one is set up, and tells the name of the first new one. */
export function useNewSite(isSettingUp: boolean, onFound: (name: string) => void): void {
  const sites = useSelector(agentsSelectors.selectAll);
  // The initialiser runs once. Built anew on each render, the set would contain the new site as
  // well, and nothing would be found.
  const [known] = useState(() => new Set(sites.map(({ id }) => id)));
  const found = sites.find(({ id }) => !known.has(id))?.displayName;
  // Keeps onFound out of the dependencies, so a new callback does not tell the same name again.
  const tell = useEffectEvent(onFound);

  useEffect(() => {
    if (isSettingUp && found !== undefined) tell(found);
  }, [isSettingUp, found]);

  useEffect(() => {
    if (!isSettingUp) return;
    const setUp = new AbortController();
    const look = () => void fetchAgentsPolling().catch(() => {});
    runEvery(settings.NEW_AGENT_CHECK, look, setUp.signal);
    return () => setUp.abort();
  }, [isSettingUp]);
}
