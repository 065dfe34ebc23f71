import { allSites } from '@/domain/sites/agentsThunks';
import { notUsableSites } from '@/domain/sites/notUsableAgents';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { sitesExplorerReducer } from './map/sitesExplorerSlice';

export const manifest: ServiceManifest = {
  reducers: { sitesExplorer: sitesExplorerReducer },
  moments: {
    // Few accounts have the older overview: they ask again, once that is known.
    signingIn: (user) =>
      user.then(() => {
        allSites.askAhead();
        notUsableSites.askAhead();
      }),
  },
};
