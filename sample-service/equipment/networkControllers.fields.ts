import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';

const NETWORK_CONTROLLER = 14;

/** A controller of the network tells for how long it has been there, and how much it may manage. */
export const deviceFields = (device: Device, { records, now }: World) => {
  if (device.internal_type !== NETWORK_CONTROLLER) return {};
  const { timeline } = records;
  return {
    details: {
      system: {
        max_ap: '25',
        build_version: '6.1.2.0.354',
        description: 'Manages the annex',
        get connected_time() {
          const { isUp, since } = timeline.conditionOf(device);
          return isUp ? Math.floor((now() - since) / 1000) : 0;
        },
        get last_seen() {
          return Math.floor(timeline.lastHeardOf(device) / 1000);
        },
      },
    },
  };
};
