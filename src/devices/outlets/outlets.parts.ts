/*
 * Plugs the outlet features into the device screens: a tab for devices that give power, and a
 * section and an action for devices that receive it. Components and the cycling code are imported
 * on demand, while the checks that decide what is shown are loaded at once.
 */
import { neededScript } from '@/components/neededScript';
import type { Parts } from '@/platform/feature';
import { isRestarting } from '../actions/restarts';
import { hasOutlets } from './hasOutlets';
import { outletName } from './outletControl';
import { translate } from './outlets.texts';
import { canCyclePowerOf, outletToCycle, poweringOutlets } from './poweringOutlets';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'config',
      label: 'OUTLET.TAB',
      isOffered: hasOutlets,
      component: async () => (await import('./DeviceOutlets')).DeviceOutlets,
    },
  ],
  deviceSections: [
    {
      id: 'power',
      order: 20,
      isShown: (device) => poweringOutlets(device).length > 0,
      component: async () => (await import('./DevicePower')).DevicePower,
    },
  ],
  deviceActions: [
    {
      id: 'power-cycle',
      icon: 'alert-reboot',
      label(device) {
        const outlet = outletToCycle(device)?.outlet;
        return translate('OUTLET.CYCLE.TITLE', { name: outlet && outletName(outlet) });
      },
      group: 'now',
      isShown: (device) => poweringOutlets(device).length > 0,
      right: canCyclePowerOf,
      hint: (device) => outletToCycle(device)?.host.enriched_name,
      // Only a plain false counts as offline, so an unknown state gives 0, as does a device that
      // is just restarting.
      urgency: (device) => (device.isOnline === false && !isRestarting(device) ? 30 : 0),
      async run(device) {
        // Looked up again on the press, since the outlet that can be cycled may have changed since
        // the label was drawn.
        const found = outletToCycle(device);
        if (found)
          await (await neededScript(() => import('./cycleOutlet'))).cycleOutlet(
            found.host.id,
            found.outlet.id,
          );
      },
    },
  ],
};
