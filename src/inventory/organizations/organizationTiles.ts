import type { Tile } from '../tile';

/** The tile above the table of organizations that filters it. */
export const organizationTiles = {
  withSitesOffline: {
    keyId: 'organization-sitesOffline',
    trackedAs: 'withSitesOffline',
    filters: [{ id: 'sitesOffline', value: 'WITH_OFFLINE_SITES' }],
  },
} satisfies Record<string, Tile>;
