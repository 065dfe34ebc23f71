/*
 * Registers the alert service and ties its data to the open site: loaded on opening, cleared when
 * that lifetime aborts.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAlertService } from './profiles/alertService';

export const manifest: ServiceManifest = {
  services: { alertService: createAlertService },
  moments: {
    async siteOpened({ id }, lifetime) {
      const alerts = inject('alertService');
      // Listens before loading, so leaving early clears too.
      lifetime.addEventListener('abort', alerts.clearData, { once: true });
      await Promise.all([alerts.getAlerts(id, lifetime), alerts.getAgentAlerts(lifetime)]);
    },
    devicesGone: (ids) => inject('alertService').forgetDevices(ids),
  },
};
