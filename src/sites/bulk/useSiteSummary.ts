import { useSelectionSummary } from '@/devices/bulk/useSelectionSummary';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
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
