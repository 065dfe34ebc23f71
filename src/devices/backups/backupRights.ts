/*
 * Decides whether a device can be backed up or restored now. An answer is true or the key of a
 * text with the reason, so callers compare with true and translate the rest.
 */
import './backups.texts';
import type { Device } from '@/domain/devices/Device';
import type { Right } from '@/platform/right';

export const PURPOSE = 'configuration-management';

type Reached = Pick<Device, 'isOnline' | 'isAgentReachable'>;
type Unlocked = Pick<Device, 'details' | 'isLocked'>;

/**
 * A locked device doesn't count as read-only, whatever its details say.
 */
export const isReadOnly = (device: Unlocked): boolean =>
  !device.isLocked(PURPOSE) && device.details?.configuration_management === 'READ_ONLY';

export function canBackUp(device: Reached): Right {
  // The site comes first: with both offline, the site is named as the reason.
  if (!device.isAgentReachable()) {
    return 'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.OFFLINE_AGENT_ERROR';
  }
  return (
    Boolean(device.isOnline) ||
    'DEVICE.DETAILS.CONFIGURATION_MANAGER.BACKUP_CONFIGURATION.OFFLINE_DEVICE_ERROR'
  );
}

export function canRestore(device: Reached & Unlocked): Right {
  if (!device.isAgentReachable()) {
    return 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_CONFIGURATION_ERROR_POPUP.OFFLINE_AGENT_ERROR';
  }
  if (!device.isOnline) {
    return 'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_CONFIGURATION_ERROR_POPUP.OFFLINE_DEVICE_ERROR';
  }
  // Checked last, so an offline device gets the offline reason even when it is read-only.
  return (
    !isReadOnly(device) ||
    'DEVICE.DETAILS.CONFIGURATION_MANAGER.RESTORE_NOW_POPUP.READ_ONLY.MESSAGE'
  );
}
