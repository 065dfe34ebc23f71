import type { ServiceManifest } from '@/platform/serviceManifest';
import { agentFactory } from './agentFactory';
import { deviceGroupFactory } from './deviceGroupFactory';
import { entityTexts } from './entities.texts';
import { entitiesService } from './entitiesService';
import { eventProfileFactory } from './eventProfileFactory';
import { createPartnerService } from './partnerService';

export const manifest: ServiceManifest = {
  services: {
    agentFactory: () => agentFactory,
    deviceGroupFactory: () => deviceGroupFactory,
    entitiesService: () => entitiesService,
    eventProfileFactory: () => eventProfileFactory,
    partnerService: createPartnerService,
  },
  texts: [entityTexts],
};
