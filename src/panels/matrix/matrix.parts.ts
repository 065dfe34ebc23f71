/*
 * Registers the sections that controllers and endpoints add to the display of a device. The two
 * conditions exclude each other, so a device gets the pair for controllers, the pair for
 * endpoints, or neither. Each component is imported when its function is called, not when this
 * list is loaded.
 */
import type { Device } from '@/domain/devices/Device';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

function isController({ internal_type }: Device): boolean {
  const { isWyrestormMainControllerType, isLibertyAVMainControllerType } =
    inject('internalTypeService');
  return (
    isWyrestormMainControllerType(internal_type) || isLibertyAVMainControllerType(internal_type)
  );
}

/**
 * Whatever belongs to these two families and is no controller counts as an endpoint; endpointKind
 * then calls it a receiver unless it knows it as a transmitter.
 */
const isEndpoint = (device: Device) =>
  (device.isWyrestormType() || device.isLibertyAVType()) && !isController(device);

/**
 * The ids also appear in addresses, as in `?card=matrix-ports`, so renaming one breaks links to
 * its card.
 */
export const parts: Parts = {
  deviceSections: [
    {
      id: 'matrix-controller',
      order: 20,
      isWide: true,
      isShown: isController,
      component: async () => (await import('./MatrixController')).MatrixController,
    },
    {
      id: 'matrix-ports',
      order: 20,
      isWide: true,
      isShown: isController,
      component: async () => (await import('./MatrixPorts')).MatrixPorts,
    },
    {
      id: 'matrix-endpoint',
      order: 20,
      isWide: true,
      isShown: isEndpoint,
      component: async () => (await import('./MatrixEndpoint')).MatrixEndpoint,
    },
    {
      id: 'matrix-endpoint-network',
      order: 20,
      isWide: true,
      isShown: isEndpoint,
      component: async () => (await import('./EndpointNetwork')).EndpointNetwork,
    },
  ],
};
