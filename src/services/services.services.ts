import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAgentService } from './agentService';
import { categoryService } from './categoryService';
import { createDeviceService } from './deviceService';
import { createErrorService } from './errorService';

export const manifest: ServiceManifest = {
  services: {
    agentService: createAgentService,
    categoryService: () => categoryService,
    deviceService: createDeviceService,
    errorService: createErrorService,
  },
};
