/*
 * Builds a function that tells whether a device fits all given filters, for searching in devices
 * that are already loaded. The type and importance are compared as values; the other filters look
 * for their text in what textsOf reads from the device.
 */
import type { Device } from '@/domain/devices/Device';
import { isFoundIn } from '@/platform/pastedText';
import {
  buildFilters,
  type DeviceFilter,
  type DeviceFilters,
} from '@/requests/devices/deviceFilters';

type Texts = (string | null | undefined)[];

/**
 * One matching text is enough, so a name is found in either of its two forms. A filter without an
 * entry here lets no device through.
 */
const textsOf: Partial<Record<keyof DeviceFilters, (device: Device) => Texts>> = {
  name: (device) => [device.name, device.enriched_name],
  ip_address: (device) => device.ip_addresses ?? [],
  hw_address: (device) => [device.mac, device.hw_address],
  vendor: (device) => [device.enriched_vendor.name],
  model: (device) => [device.enriched_model],
  agent_name: (device) => [device.agent_name],
  room: (device) => [device.details?.room],
  zone: (device) => [device.details?.zone],
};

/** The service's device search, for devices that are here already. */
export function createFilterTest(filters: readonly DeviceFilter[]): (device: Device) => boolean {
  // Done once per set of filters, so that testing many devices doesn't repeat it.
  const { user_type, importance, ...texts } = buildFilters(filters);
  const wanted = Object.entries(texts).map(([field, text]) => ({
    read: textsOf[field as keyof DeviceFilters],
    part: text,
  }));
  return (device) =>
    (user_type === undefined || device.enriched_type.id === user_type) &&
    (importance === undefined || device.vital === (importance === 'VITAL')) &&
    wanted.every(({ read, part }) => read?.(device).some((text) => isFoundIn(text, part)));
}
