import type { ServiceManifest } from '@/platform/serviceManifest';
import { deviceTexts } from './device.texts';
import { deviceFactory } from './deviceFactory';
import { oidSensorFactory } from './OidSensor';

export const manifest: ServiceManifest = {
  services: { deviceFactory: () => deviceFactory, oidSensorFactory: () => oidSensorFactory },
  texts: [deviceTexts],
};
