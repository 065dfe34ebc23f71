import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAgentService } from './agentService';
import { createErrorService } from './errorService';

export const manifest: ServiceManifest = {
  services: { agentService: createAgentService, errorService: createErrorService },
};
