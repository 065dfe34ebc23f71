import { createContext } from 'react';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import type { DeviceChange } from './afterDeviceChange';

/** As a function it goes by what the row says by now. */
export type RowChange = DeviceChange | ((device: SearchedDevice) => DeviceChange);

/** How a table learns what panels beside it have changed about its devices. */
export interface DeviceRows {
  onDeviceUpdate: (deviceId: number, change: RowChange) => void;
  onDeviceDelete: (deviceId: number) => void;
}

export const DeviceRowsContext = createContext<DeviceRows>({
  onDeviceUpdate() {},
  onDeviceDelete() {},
});
