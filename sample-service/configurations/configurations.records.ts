/*
 * Keeps one Configuration for each device object in a WeakMap, so an entry can go when its device
 * does. Each access through of also calls follow before handing the Configuration out.
 */
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { Configuration, type Noticed } from './Configuration';

declare module '../core/records' {
  interface Records {
    configurations: {
      of(device: Device): Configuration;
      /** None where the service has no way to the configuration. */
      eventsOf(device: Device): readonly Noticed[];
    };
  }
}

export const records = {
  configurations: (world: World) => {
    const known = new WeakMap<Device, Configuration>();
    const of = (device: Device): Configuration => {
      const found = known.get(device) ?? new Configuration(world, device);
      known.set(device, found);
      return found.follow();
    };
    return {
      of,
      // The key is looked for first, so of makes no Configuration here for a device without one.
      eventsOf: (device: Device) =>
        device.device_access_keys.some(({ purpose }) => purpose === 'CONFIGURATION_MANAGEMENT')
          ? of(device).noticed
          : [],
    };
  },
};
