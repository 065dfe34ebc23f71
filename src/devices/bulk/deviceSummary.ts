import type { Device } from '@/domain/devices/Device';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { inject } from '@/platform/injector';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { type DeviceSettings, summarizeSettings } from './deviceSettings';
import { type DeviceProperties, summarizeProperties } from './summarizeProperties';

export type DeviceSummary = DeviceProperties & DeviceSettings;

/** What the service says about each, made ready once: thousands take a while. */
export function toDevices(records: readonly DeviceRecord[]): Device[] {
  const { createDevice } = inject('deviceFactory');
  const context = createDeviceContext();
  return records.map((record) => createDevice(record, context));
}

/** All that a selection of devices has in common. */
export const summarizeDevices = (devices: readonly Device[]): DeviceSummary => ({
  ...summarizeProperties(devices),
  ...summarizeSettings(devices),
});
