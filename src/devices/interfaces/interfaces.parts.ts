/*
 * Registers the interfaces tab for device screens and decides which devices get it.
 */
import './interfaces.texts';
import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

/** Until its ports have been read, the device says how many it has. */
function hasInterfaces({ id, snmp_info, is_zigbee_controller }: Device): boolean {
  const known = inject('interfacesService').data.interfaces[id];
  // Ports already read win, even an empty list: 0 read ports hide the tab although the device
  // reports 24. With neither figure the count is 0.
  const count = known?.length ?? snmp_info?.number_of_interfaces ?? 0;
  return count > 0 && !is_zigbee_controller;
}

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'interfaces',
      label: 'DEVICE.INTERFACES.TITLE',
      isOffered: hasInterfaces,
      // Loaded on demand, so the tab's code isn't part of the first load.
      component: async () => (await import('./InterfacesTab')).InterfacesTab,
    },
  ],
};
