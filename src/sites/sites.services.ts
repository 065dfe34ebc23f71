import type { ServiceManifest } from '@/platform/serviceManifest';
import { sitesExplorerReducer } from './map/sitesExplorerSlice';

export const manifest: ServiceManifest = {
  reducers: { sitesExplorer: sitesExplorerReducer },
};
