/*
 * Offers the blocking schedule as a device action and loads the modal only when the action is run.
 */
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'blocking-schedule',
  deviceActions: [
    {
      id: 'blocking-schedule',
      icon: 'clock',
      label: 'DEVICE.DETAILS.SCHEDULE.TITLE',
      group: 'setting',
      // A device without an agent gives undefined here, which hides the action.
      isShown: (device) => device.is_blockable && device.getAgent()?.hasCustomerCapability(),
      run: async (device) => (await import('./openScheduleModal')).openScheduleModal(device),
    },
  ],
};
