import type { ServiceManifest } from '@/platform/serviceManifest';
import { sitesExplorerReducer } from './map/sitesExplorerSlice';
import { siteTexts } from './sites.texts';

export const manifest: ServiceManifest = {
  texts: [siteTexts],
  reducers: { sitesExplorer: sitesExplorerReducer },
};
