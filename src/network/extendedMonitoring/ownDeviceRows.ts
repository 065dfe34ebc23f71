import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

/** Devices that people have added, by name. */
export const ownDeviceRows = (isOwn: (device: Device) => boolean) =>
  inject('deviceService')
    .data.devices.filter(isOwn)
    .map(({ id, agent_id, isDummy, enriched_name, type, details, ip, computed_location }) => ({
      link: { id, agent_id, isDummy },
      id,
      name: enriched_name,
      host: details?.user_host || ip,
      place: [type?.label, computed_location].filter(Boolean).join(' · '),
    }))
    .sort((a, b) => a.name.localeCompare(b.name));
