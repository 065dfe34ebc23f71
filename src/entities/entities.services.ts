import type { ServiceManifest } from '@/platform/serviceManifest';
import { agentFactory } from './agentFactory';
import { deviceFactory } from './deviceFactory';
import { deviceGroupFactory } from './deviceGroupFactory';
import { entityTexts } from './entities.texts';
import { entitiesService } from './entitiesService';
import { eventProfileFactory } from './eventProfileFactory';
import { oidSensorFactory } from './oidSensorFactory';
import { createPartnerService } from './partnerService';

export const manifest: ServiceManifest = {
  services: {
    agentFactory: () => agentFactory,
    deviceFactory: () => deviceFactory,
    deviceGroupFactory: () => deviceGroupFactory,
    entitiesService: () => entitiesService,
    eventProfileFactory: () => eventProfileFactory,
    oidSensorFactory: () => oidSensorFactory,
    partnerService: createPartnerService,
  },
  texts: [entityTexts],
};
