/*
 * Registers two sections of the device screen, port mapping before services, and loads each
 * component only when it is needed.
 */
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'port-mapping',
      order: 10,
      // Both checks on the type must pass; network mapping alone is not enough.
      isShown({ internal_type }) {
        const types = inject('internalTypeService');
        return (
          types.hasNetworkMapping(internal_type) && types.isCiscoMerakiSecurityType(internal_type)
        );
      },
      component: async () => (await import('./PortMapping')).PortMapping,
    },
    {
      id: 'services',
      order: 30,
      isShown: ({ isDummy }) => !isDummy,
      component: async () => (await import('./OpenServices')).OpenServices,
    },
  ],
};
