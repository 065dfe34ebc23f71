import type { Device } from '@/domain/devices/Device';
import { createDeviceContext, type DeviceContext } from '@/domain/devices/facts/deviceContext';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import { keepDeviceCopies } from './deviceCopies';
import { countDevices } from './deviceCounts';
import { forEachDevice } from './forEachDevice';

/** The one door for whatever else changes devices: the lists that show them look again. */
export function changeDevices(
  devices: readonly Device[],
  change: (device: Device, context: DeviceContext) => void,
): void {
  const context = createDeviceContext();
  forEachDevice(devices, (device) => change(device, context));
  devicesChanged(devices);
}

/** Brings everything up to date that is worked out from devices. */
export function devicesChanged(changed: readonly Device[], removed: readonly number[] = []): void {
  const { data } = inject('deviceService');
  countDevices(data);
  keepDeviceCopies(changed, removed);
  data.revision++;
  liveChanged();
}
