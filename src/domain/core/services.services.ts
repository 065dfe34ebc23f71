/*
 * Tells the platform which services this part offers, under which names, and what to do when
 * devices go or somebody signs in. Each service is given as a function: those with a create
 * function hand it over, the ready-made ones are wrapped.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { categoryService } from '../devices/facts/categoryService';
import { createClassificationService } from '../devices/facts/classificationService';
import { cresnetDeviceService } from '../devices/openSite/cresnetDeviceService';
import { createDeviceService } from '../devices/openSite/deviceService';
import { createInterfacesService } from '../devices/outlets/interfacesService';
import { outletService } from '../devices/outlets/outletService';
import { createAgentService } from '../sites/agentService';
import { createNetworkStatusService } from '../sites/networkStatusService';
import { createErrorService } from './errorService';

export const manifest: ServiceManifest = {
  services: {
    agentService: createAgentService,
    // The same object at each call, since the module has already made it.
    categoryService: () => categoryService,
    classificationService: createClassificationService,
    cresnetDeviceService: () => cresnetDeviceService,
    deviceService: createDeviceService,
    errorService: createErrorService,
    interfacesService: createInterfacesService,
    networkStatusService: createNetworkStatusService,
    outletService: () => outletService,
  },
  moments: {
    // The service is looked up when devices go, not while this manifest is being loaded.
    devicesGone: (ids) => inject('interfacesService').forget(ids),
    // The user is not needed here; the lifetime is passed on to the monitoring.
    signedIn: (_user, lifetime) => inject('networkStatusService').monitorNetworkStatus(lifetime),
  },
};
