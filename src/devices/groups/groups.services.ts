/*
 * Registers the two services and ties their data to lifetimes: the groups go with the session,
 * their members with the open site.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createDeviceGroupService } from './deviceGroupService';
import { pictureService } from './pictureService';

export const manifest: ServiceManifest = {
  services: {
    deviceGroupService: createDeviceGroupService,
    pictureService: () => pictureService,
  },
  moments: {
    signedIn(_user, lifetime) {
      lifetime.addEventListener('abort', inject('deviceGroupService').cleanData, { once: true });
    },
    async siteOpened(_site, lifetime) {
      const groups = inject('deviceGroupService');
      // Registered before the first wait, so that leaving during a load clears the members too.
      lifetime.addEventListener('abort', groups.forgetMembers, { once: true });
      await groups.fetchGroups();
      // The site may have been left while the groups were loading.
      if (!lifetime.aborted) await groups.fetchAgentGroups();
    },
    devicesGone: (ids) => inject('deviceGroupService').forgetDevices(ids),
  },
};
