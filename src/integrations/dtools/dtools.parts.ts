/*
 * Contributes the box that opens the D-Tools setting from the list of services.
 */
import './dtools.labels.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  integrationBoxes: [
    {
      kind: 'projects',
      serviceName: 'DTOOLS',
      name: 'DTOOLS.NAME',
      state: 'app.external_integrations.dTools',
    },
  ],
};
