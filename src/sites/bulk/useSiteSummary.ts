import { changeSelected, useSelectionSummary } from '@/devices/bulk/useSelectionSummary';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { afterChange, type SiteChange } from './siteChange';
import { summarizeSites } from './siteSummary';

/** For writes that change what a selection has in common. */
export const siteSummary = { key: ['siteSummary'] };

const summary = {
  ...siteSummary,
  async read(ids: number[], lifetime: AbortSignal) {
    const { data } = await graphqlHandler.getAgentsInformation(ids, lifetime);
    return data.agents.data;
  },
  summarize: summarizeSites,
};

/** What the selected sites have in common. */
export const useSiteSummary = (siteIds: readonly number[]) => useSelectionSummary(siteIds, summary);

/** What the service has accepted shows at once in what a selection has in common. */
export const changeSummary = (ids: readonly number[], change: SiteChange): void =>
  changeSelected(summary, ids, (site) => ({ ...site, ...afterChange(site, change) }));
