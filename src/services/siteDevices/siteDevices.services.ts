import type { ServiceManifest } from '@/platform/serviceManifest';
import { devicesReducer } from '@/store/devicesSlice';
import { createDeviceService } from '../deviceService';

export const manifest: ServiceManifest = {
  services: { deviceService: createDeviceService },
  reducers: { devices: devicesReducer },
};
