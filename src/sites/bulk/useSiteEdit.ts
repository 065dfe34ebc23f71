import { createContext, use } from 'react';
import { useWrite } from '@/api/useWrite';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import type { Agent } from '@/domain/sites/Agent';
import './bulk.texts';
import { type EditedSite, editSites } from './editSites';
import { afterChange, type SiteChange } from './siteChange';
import { changeSummary } from './useSiteSummary';

interface SelectedSites {
  sites: readonly EditedSite[];
  /** What was read of them. */
  loaded: readonly Agent[];
  /** What the texts call them: "SITE". */
  translationName?: string | undefined;
  onAgentsUpdate?: ((ids: readonly number[], change: SiteChange) => void) | undefined;
}

/** What the lines of the column change. */
export const SelectedSitesContext = createContext<SelectedSites>({ sites: [], loaded: [] });

/** Changes the selected sites, or some of them. */
export function useSiteEdit() {
  const { sites, loaded, translationName, onAgentsUpdate } = use(SelectedSitesContext);
  const tell = useTellOutcome();
  const { run, isBusy } = useWrite((send: () => Promise<unknown>) => send(), {
    failed: 'AGENT_SIDE_COLUMN.NOT_CHANGED',
  });

  function onChanged(ids: readonly number[], change: SiteChange): void {
    // Who still chooses among shared alerts sees what was chosen before.
    for (const site of loaded) {
      if (ids.includes(site.id)) site.updateAgentWith(afterChange(site, change));
    }
    changeSummary(ids, change);
    onAgentsUpdate?.(ids, change);
  }

  return {
    sites,
    loaded,
    translationName,
    edit: (change: SiteChange, what: string, ids?: readonly number[], tellPart = tell) =>
      editSites(ids ? sites.filter(({ id }) => ids.includes(id)) : sites, change, what, {
        tell: tellPart,
        onAgentsUpdate: onChanged,
      }),
    tell,
    onChanged,
    run,
    isBusy,
  };
}
