import { createContext } from 'react';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

/** Where rows find their devices: on the open site, unless the list around them was given its own. */
export const DeviceSource = createContext((deviceId: number): Device | undefined =>
  inject('deviceService').getDevice(deviceId),
);
