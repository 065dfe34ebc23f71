/*
 * Offers the monitoring dropdown to other features, importing it on demand.
 */
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  monitoringDropdown: [
    async () => (await import('./monitoring/MonitoringProfileDropdown')).MonitoringProfileDropdown,
  ],
};
