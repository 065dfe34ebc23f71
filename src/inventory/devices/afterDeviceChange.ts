import type { DeviceNews } from '@/domain/devices/openSite/mergeRecords';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';

/** What screens and edits tell about a device: some of its fields, and parts of others. */
export type DeviceChange = Partial<DeviceNews> & Pick<Partial<SearchedDevice>, 'counters'>;

/** A row after an edit. What people have emptied is again what the collector had found. */
export function afterDeviceChange(
  device: SearchedDevice,
  { details, counters, event_profile_ids_add: added, ...fields }: DeviceChange,
): SearchedDevice {
  const changed = { ...device, ...fields };
  return {
    ...changed,
    vendor: changed.vendor || device.vendors?.discovered || null,
    model: changed.model || device.models?.discovered || null,
    details: { ...device.details, ...details },
    counters: { ...device.counters, ...counters },
    ...(added && {
      event_profile_ids: [...new Set([...(device.event_profile_ids ?? []), ...added])],
    }),
  };
}
