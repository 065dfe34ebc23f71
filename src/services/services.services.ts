import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAgentService } from './agentService';
import { categoryService } from './categoryService';
import { createClassificationService } from './classification/classificationService';
import { cresnetDeviceService } from './cresnetDeviceService';
import { createDeviceService } from './deviceService';
import { createErrorService } from './errorService';
import { createInterfacesService } from './interfacesService';
import { createNetworkStatusService } from './networkStatusService';
import { outletService } from './outletService';

export const manifest: ServiceManifest = {
  services: {
    agentService: createAgentService,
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
    devicesGone: (ids) => inject('interfacesService').forget(ids),
    signedIn: (_user, lifetime) => inject('networkStatusService').monitorNetworkStatus(lifetime),
  },
};
