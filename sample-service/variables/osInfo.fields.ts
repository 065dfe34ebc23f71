import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';

/** The same that the variables tell, in short: nothing before somebody has unlocked the system. */
export const deviceFields = (device: Device, { records }: World) => ({
  /** A function, so that only queries tell it. */
  os_info() {
    const isUnlocked = device.device_access_keys.some(
      ({ purpose, authentication_status }) =>
        purpose === 'OS_MANAGEMENT' && authentication_status === 'AUTHENTICATED',
    );
    if (!isUnlocked) return null;
    const read = (name: string) =>
      records.variables.get(device).find(({ path }) => path === `software/os/${name}`)?.value ??
      null;
    return { name: read('name'), version: read('version'), build_number: read('build') };
  },
});
