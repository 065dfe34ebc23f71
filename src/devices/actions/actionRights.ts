import './actions.texts';
import type { Device } from '@/domain/devices/Device';
import type { Right } from '@/platform/right';
import { managingOutlets } from '../connections/managingOutlets';
import { canCyclePowerOf } from '../outlets/poweringOutlets';
import { isRestarting } from './restarts';
import { isRunning } from './runningActions';

/**
 * What can be done to a device in its present state. Menus, buttons and the actions themselves ask
 * here, and nowhere else.
 */

export const isRebooting = (device: Device): boolean =>
  isRunning('reboot', device.id) || isRestarting(device);

export function canReboot(device: Device): Right {
  if (isRebooting(device)) return 'DEVICE.RIGHTS.REBOOTING';
  if (!device.isRebootable) {
    const hasOtherWay = canCyclePowerOf(device) === true;
    return hasOtherWay ? 'DEVICE.RIGHTS.POWER_CYCLE' : 'DEVICE.RIGHTS.NOT_REBOOTABLE';
  }
  if (!device.isAgentReachable()) return 'DEVICE.RIGHTS.SITE_OFFLINE';
  if (!device.isOnline) return 'DEVICE.RIGHTS.ONLY_ONLINE';
  return !device.rebootDisabled || 'DEVICE.RIGHTS.LOCKED';
}

/** Whether a controller restarts a device that it manages. */
export function canRebootThrough(device: Device, controllerId: number): Right {
  if (isRebooting(device)) return 'DEVICE.RIGHTS.REBOOTING';
  if (managingOutlets(device, controllerId).length === 0) return 'DEVICE.RIGHTS.NOT_REBOOTABLE';
  return canReach(device);
}

export function canWake(device: Device): Right {
  if (!device.isAgentReachable()) return 'DEVICE.RIGHTS.SITE_OFFLINE';
  return !device.isOnline || 'DEVICE.RIGHTS.ONLY_OFFLINE';
}

export const canChooseMainIp = (device: Device): Right =>
  Boolean(device.ip_addresses?.some((address) => address !== device.main_ip_address)) ||
  'DEVICE.RIGHTS.ONE_ADDRESS';

export const canSwitchWifi = (device: Device): Right =>
  isRunning('wifi', device.id) ? 'DEVICE.RIGHTS.CHANGING_WIFI' : canReach(device);

/** Whether the collector of its site gets to it now. */
export function canReach(device: Device): Right {
  if (!device.isAgentReachable()) return 'DEVICE.RIGHTS.SITE_OFFLINE';
  if (device.isOnline) return true;
  return isRestarting(device) ? 'DEVICE.RIGHTS.REBOOTING' : 'DEVICE.RIGHTS.ONLY_ONLINE';
}
