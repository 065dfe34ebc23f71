import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createSensorsService } from './sensorsService';

export const manifest: ServiceManifest = {
  services: { sensorsService: createSensorsService },
  moments: { signedIn: () => inject('sensorsService').fetchSensorFunctions() },
};
