import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { Device } from './Device';
import type { DeviceContext } from './facts/deviceContext';

declare module '@/platform/injector' {
  interface Services {
    deviceFactory: typeof deviceFactory;
  }
}

export const deviceFactory = {
  class: Device.className,
  /** Whoever makes a list of devices gives one context to all of them. */
  createDevice: (record: DeviceRecord, context?: DeviceContext) => new Device(record, context),
};
