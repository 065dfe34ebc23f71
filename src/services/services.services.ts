import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAgentService } from './agentService';
import { categoryService } from './categoryService';
import { createErrorService } from './errorService';

export const manifest: ServiceManifest = {
  services: {
    agentService: createAgentService,
    categoryService: () => categoryService,
    errorService: createErrorService,
  },
};
