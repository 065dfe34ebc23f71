/*
 * Registers the factories of both sensor services and, at sign-in, starts their two loads side by
 * side. The returned promise rejects as soon as either load fails.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createSensorsService } from './sensorsService';
import { createTcpServicesService } from './tcpServicesService';

export const manifest: ServiceManifest = {
  services: { sensorsService: createSensorsService, tcpServicesService: createTcpServicesService },
  moments: {
    signedIn: () =>
      Promise.all([
        inject('sensorsService').fetchSensorFunctions(),
        inject('tcpServicesService').updateTCPServices(),
      ]),
  },
};
