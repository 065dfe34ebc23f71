import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { categoryService } from '../devices/categoryService';
import { createClassificationService } from '../devices/classificationService';
import { cresnetDeviceService } from '../devices/cresnetDeviceService';
import { createDeviceService } from '../devices/deviceService';
import { createInterfacesService } from '../devices/interfacesService';
import { outletService } from '../devices/outletService';
import { createAgentService } from '../sites/agentService';
import { createNetworkStatusService } from '../sites/networkStatusService';
import { createErrorService } from './errorService';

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
