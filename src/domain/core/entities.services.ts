/*
 * Registers the factories and services around sites, devices and alerts, and fetches the event
 * profiles at sign-in once the user is known. Most entries hand out an object that exists since
 * import; `createPartnerService` makes its own. `entitiesService` is the same object that the core
 * manifest registers.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { eventProfileFactory } from '../alerts/eventProfileFactory';
import { deviceFactory } from '../devices/deviceFactory';
import { deviceGroupFactory } from '../devices/deviceGroupFactory';
import { oidSensorFactory } from '../devices/sensors/oidSensorFactory';
import { createPartnerService } from '../people/partnerService';
import { agentFactory } from '../sites/agentFactory';
import { entitiesService } from './entitiesService';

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
  moments: { signingIn: async (user) => (await user).fetchEventProfiles() },
};
