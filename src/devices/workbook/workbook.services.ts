/*
 * Registers the import and export service under the name that `inject` takes.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { importExportService } from './importExportService';

export const manifest: ServiceManifest = {
  services: { importExportService: () => importExportService },
};
