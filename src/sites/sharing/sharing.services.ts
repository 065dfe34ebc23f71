/*
 * Registers the three sharing services and ties them to the session and to the opening of a site.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createCollaborationService } from './collaborationService';
import { createManufacturersService } from './manufacturersService';
import { createTeamService } from './teamService';

export const manifest: ServiceManifest = {
  services: {
    collaborationService: createCollaborationService,
    manufacturersService: createManufacturersService,
    teamService: createTeamService,
  },
  moments: {
    signedIn(_user, lifetime) {
      const { cleanData } = inject('collaborationService');
      // Clears the collaboration data when the signal of the session aborts.
      lifetime.addEventListener('abort', cleanData, { once: true });
    },
    siteOpened({ id }, lifetime) {
      const { data } = inject('agentService');
      // Guests are read for an owner who is no deputy; otherwise a plain false goes into
      // Promise.all, which accepts it. The manufacturers are read in both cases.
      const isOwner = data.current.mine && !inject('userService').getUser().isDeputy();
      return Promise.all([
        isOwner && inject('collaborationService').getGuestList(id, lifetime),
        inject('manufacturersService').fetchManufacturers(id, lifetime),
      ]);
    },
  },
};
