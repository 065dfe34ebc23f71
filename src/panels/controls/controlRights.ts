import '@/devices/actions/actions.texts';
import '../panels.texts';
import { canReach, canReboot, isRebooting } from '@/devices/actions/actionRights';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { Right } from '@/platform/right';
import { isOnkyo, isSony } from './makers';

/** Whether a device takes orders now. What only its backups need may be locked. */
export function canControl(device: Device): Right {
  const right = canReach(device);
  if (right !== true) return right;
  if (isSony(device) && !device.isAuthenticated) return 'DEVICE.RIGHTS.LOCKED';
  // Onkyo receivers take orders through a port of their own, which may be closed.
  const hasNoPort = isOnkyo(device) && device.details?.port_detection_failed;
  return !hasNoPort || 'PANELS.RIGHTS.NO_PORT';
}

/** These two makers' devices restart whenever they take orders, whatever is known of their type. */
export function canOrderReboot(device: Device): Right {
  if (!isSony(device) && !isOnkyo(device)) return canReboot(device);
  return isRebooting(device) ? 'DEVICE.RIGHTS.REBOOTING' : canControl(device);
}

export function takesFirmware({ internal_type, typeCapabilities }: Device): boolean {
  const { isSonyAVR, isSonyAndroid, isSonySoundbar } = inject('internalTypeService');
  // Screens and soundbars see to it themselves.
  if (isSonyAndroid(internal_type) || isSonySoundbar(internal_type)) return false;
  return isSonyAVR(internal_type) || Boolean(typeCapabilities?.update_firmware);
}

export function canUpdateFirmware(device: Device): Right {
  if (!takesFirmware(device)) return 'PANELS.FIRMWARE.NOT_OFFERED';
  if (device.details?.firmware_update !== 'AVAILABLE') return 'DEVICE.DETAILS.FIRMWARE_UP_TO_DATE';
  return canControl(device);
}
