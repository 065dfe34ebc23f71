import type { Device } from '../devices/devices.records';
import { OVERLAYS } from './overlays';

declare module '../devices/devices.records' {
  interface Device {
    /** The ready-made sets that the device is watched with, and since when. */
    overlayLinks(): Map<number, number>;
  }
}

export function deviceFields(device: Device) {
  const first = OVERLAYS.slice(0, device.counters.sensor_overlay);
  const links = new Map(first.map(({ id }) => [id, 0]));
  return {
    // Functions, so that only queries tell it.
    overlayLinks: () => links,
    mib_overlay: () =>
      OVERLAYS.filter(({ id }) => device.snmp_authentication || links.has(id)).map(
        ({ read: _, ...overlay }) => ({
          ...overlay,
          is_linked: links.has(overlay.id),
          link_creation_time: links.has(overlay.id)
            ? new Date(links.get(overlay.id) || Date.parse(device.first_seen_on)).toISOString()
            : null,
        }),
      ),
    counters: {
      get sensor_overlay() {
        return links.size;
      },
    },
  };
}
