import { createContext } from 'react';
import type { DeviceChange } from './afterDeviceChange';

/** How a table learns what panels beside it have changed about its devices. */
export interface DeviceRows {
  onDeviceUpdate: (deviceId: number, change: DeviceChange) => void;
  onDeviceDelete: (deviceId: number) => void;
}

export const DeviceRowsContext = createContext<DeviceRows>({
  onDeviceUpdate() {},
  onDeviceDelete() {},
});
