/*
 * Lists the boxes that lead from the integrations to the documentation systems. Each `state` has
 * to be one that documentation.module.ts declares, and the bare import loads the texts behind the
 * names.
 */
import './documentation.texts';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  integrationBoxes: [
    {
      kind: 'documentation',
      serviceName: 'ITGLUE',
      name: 'EXTERNAL_INTEGRATIONS.IT_GLUE.NAME',
      state: 'app.itGlue',
      isRecent: true,
    },
    {
      kind: 'documentation',
      serviceName: 'SYNCROMSP-DOC',
      name: 'EXTERNAL_INTEGRATIONS.SYNCROMSP.NAME',
      state: 'app.syncroMSPDoc',
      isRecent: true,
    },
    {
      kind: 'documentation',
      serviceName: 'CONNECTWISE-DOC',
      name: 'DOCUMENTATION.CONNECTWISE',
      state: 'app.connectwiseDoc',
      isRecent: true,
    },
  ],
};
