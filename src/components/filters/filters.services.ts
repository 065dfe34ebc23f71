/*
 * Registers the shared `displayFilters` object under its name for injection.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { displayFilters } from './displayFilters';

export const manifest: ServiceManifest = {
  services: { displayFilters: () => displayFilters },
};
