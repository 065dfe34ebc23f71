import { createContext, use } from 'react';
import { useMediaQuery } from '@/components/useMediaQuery';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { type Plain, useLive } from '@/platform/live';
import type { DeviceTabKey } from './deviceParts';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** What shows the device has nothing to show any more. */
    DeviceDeleted: [{ deviceId: number }];
  }
}

/** Where the screen of a device stands: a page, a side panel, or a place in another screen. */
export interface DeviceHost {
  deviceId: number;
  isNarrowView: boolean;
  /** The card that it was opened for, by the id of its section. */
  landingCard?: string | undefined;
  selectTab(tab: DeviceTabKey): void;
  /** The service has accepted these changes. */
  onDeviceUpdate?: ((changes: object) => void) | undefined;
  /** The device is gone, hidden or taken apart. */
  onDeviceDelete?: (() => void) | undefined;
}

/** Two screens of devices can be open at once, so each part asks the one around it. */
const HostContext = createContext<DeviceHost | null>(null);
export const DeviceHostProvider = HostContext.Provider;

export function useDeviceHost(): DeviceHost {
  const host = use(HostContext);
  if (!host) throw new Error('This part belongs into the screen of a device');
  return host;
}

/** On phones and in narrow places the first card tells how the device is, and what to do next. */
export function useIsCompact(): boolean {
  const { isNarrowView } = useDeviceHost();
  return useMediaQuery('(max-width: 767px)') || isNarrowView;
}

/** Values out of the device that the screen shows; undefined once it is gone. */
export function useDevice<T>(read: (device: Device) => T & Plain<T>): T | undefined {
  const { deviceId } = useDeviceHost();
  return useLive<unknown>(() => {
    const device = inject('deviceService').getDevice(deviceId);
    return device && read(device);
  }) as T | undefined;
}
