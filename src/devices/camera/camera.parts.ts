/*
 * Offers a camera tab for devices whose internal type counts as an ONVIF camera, and loads its
 * component only on demand.
 */
import './camera.texts';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';

export const parts: Parts = {
  deviceTabs: [
    {
      key: 'camera',
      label: 'CAMERA.TAB',
      isOffered: ({ internal_type }) =>
        inject('internalTypeService').isOnvifCameraType(internal_type),
      component: async () => (await import('./CameraTab')).CameraTab,
    },
  ],
};
