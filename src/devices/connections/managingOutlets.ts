import type { Device } from '@/domain/devices/Device';
import type { PluggedIn } from '@/domain/devices/outlets/outlets';

/** A gateway is only known to its controller: that does not restart it. */
const RESTARTING = [
  'WIFI_CONTROLLER',
  'GENERIC_CONTROLLER',
  'FIREWALL_CONTROLLER',
  'SWITCH_CONTROLLER',
];

/** The outlets of one controller through which it restarts a device. */
export const managingOutlets = (
  { plugged_in_outlet }: Pick<Device, 'plugged_in_outlet'>,
  controllerId: number,
): PluggedIn[] =>
  plugged_in_outlet.filter(
    ({ device_id, outlet }) => device_id === controllerId && RESTARTING.includes(outlet.type),
  );
