import { merge } from '../core/merge';
import type { Device } from './devices.records';

export interface DeviceChanges {
  custom_name?: string;
  name?: string;
  vendor?: string;
  model?: string;
  details?: { serial?: string };
  [property: string]: unknown;
}

/** Emptying what somebody typed brings back what the collector had found. */
export function changeDevice(device: Device, { custom_name, ...changes }: DeviceChanges): void {
  const { names, vendors, models, details } = device;
  if (custom_name !== undefined) changes.name = custom_name;
  if (changes.name === '') changes.name = names.host;
  if (changes.vendor === '') changes.vendor = vendors.discovered;
  if (changes.model === '') changes.model = models.discovered;
  merge(device, changes);
  if (details.serial === '') details.serial = details.serials.discovered;
}
