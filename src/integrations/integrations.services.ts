/*
 * Registers dtoolsService under its name, with a factory that returns the shared object.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { dtoolsService } from './dtools/dtoolsService';

export const manifest: ServiceManifest = {
  services: { dtoolsService: () => dtoolsService },
};
