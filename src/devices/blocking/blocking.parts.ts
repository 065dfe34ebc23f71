/*
 * Offers the blocking schedule as a device action, loading its texts up front and its modal on
 * demand.
 */
import './blocking.texts';
import { neededScript } from '@/components/neededScript';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceActions: [
    {
      id: 'blocking-schedule',
      icon: 'clock',
      label: 'DEVICE.DETAILS.SCHEDULE.TITLE',
      group: 'setting',
      isShown: (device) => device.is_blockable && device.getAgent()?.hasCustomerCapability(),
      // The import is wrapped in a function, so loading starts when neededScript calls it.
      run: async (device) =>
        (await neededScript(() => import('./openScheduleModal'))).openScheduleModal(device),
    },
  ],
};
