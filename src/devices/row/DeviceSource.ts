import { createContext } from 'react';
import type { Device } from '@/domain/devices/Device';
import type { DeviceNews } from '@/domain/devices/openSite/mergeRecords';
import { inject } from '@/platform/injector';

export type GetDevice = (deviceId: number) => Device | undefined;

/** Where rows and edits find their devices: on the open site, unless the list around them has its own. */
export const DeviceSource = createContext<GetDevice>((deviceId) =>
  inject('deviceService').getDevice(deviceId),
);

/** Told what edits of a selection have changed, for lists that show records and no devices. */
export const DeviceNewsContext = createContext<((news: readonly DeviceNews[]) => void) | undefined>(
  undefined,
);
