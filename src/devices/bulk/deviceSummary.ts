import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { inject } from '@/platform/injector';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import { type DeviceProperties, summarizeProperties } from './deviceProperties';
import { type DeviceSettings, summarizeSettings } from './deviceSettings';

export type DeviceSummary = DeviceProperties & DeviceSettings;

/** All that a selection of devices has in common, from what the service says about each. */
export function summarizeDevices(records: readonly DeviceRecord[]): DeviceSummary {
  const { createDevice } = inject('deviceFactory');
  const context = createDeviceContext();
  const devices = records.map((record) => createDevice(record, context));
  return { ...summarizeProperties(devices), ...summarizeSettings(devices) };
}
