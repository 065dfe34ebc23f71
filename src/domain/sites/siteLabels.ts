import { createSelector } from '@reduxjs/toolkit';
import type { AgentState } from './agentState';
import { agentsSelectors } from './agentsSelectors';

/** Whose site it is and where: what it has besides its name. */
export const siteReference = ({ installationInfo, ipAddress }: AgentState): string =>
  [installationInfo?.email, ipAddress].filter(Boolean).join(' · ');

/** Names by id: "Head office (Meridian Law)" where there are several of that name. */
export const selectSiteLabels = createSelector([agentsSelectors.selectAll], (sites) => {
  const known = new Set<string>();
  const repeated = new Set<string>();
  for (const { displayName } of sites) (known.has(displayName) ? repeated : known).add(displayName);
  return Object.fromEntries(
    sites.map((site): [number, string] => {
      const { id, displayName, organization } = site;
      const mark = repeated.has(displayName) && (organization?.name || siteReference(site));
      return [id, mark ? `${displayName} (${mark})` : displayName];
    }),
  );
});
