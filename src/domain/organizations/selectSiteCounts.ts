import { createSelector } from '@reduxjs/toolkit';
import { agentsSelectors } from '../sites/agentsSelectors';
import { isOnline } from '../sites/siteStatus';

interface SiteCounts {
  total: number;
  offline: number;
}

const NONE: SiteCounts = { total: 0, offline: 0 };

/** Counted once for all organizations: a table asks for a hundred of them at a time. */
const selectCounts = createSelector([agentsSelectors.selectAll], (sites) => {
  const counts = new Map<number, SiteCounts>();
  for (const { organization, status } of sites) {
    if (!organization) continue;
    const { total, offline } = counts.get(organization.id) ?? NONE;
    counts.set(organization.id, {
      total: total + 1,
      offline: offline + Number(!isOnline(status)),
    });
  }
  return counts;
});

/** How many sites an organization has, and how many of them are offline. */
export const selectSiteCounts = (
  state: Parameters<typeof selectCounts>[0],
  organizationId: number,
): SiteCounts => selectCounts(state).get(organizationId) ?? NONE;
