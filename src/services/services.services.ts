import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAgentService } from './agentService';

export const manifest: ServiceManifest = {
  services: { agentService: createAgentService },
};
