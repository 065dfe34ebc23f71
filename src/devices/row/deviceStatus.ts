import type { Device } from '@/domain/devices/Device';
import type { BadgeProps } from '@/kit/Badge';
import { fromNow } from '@/platform/dates';
import { translate } from './row.texts';

interface DeviceStatus {
  text: string;
  /** Of the dot before the text, for people who can't tell the colours. */
  shape: 'round' | 'square' | 'ring';
  variant: NonNullable<BadgeProps['variant']>;
  /** For how long a device has been gone: it belongs to the text. */
  goneFor?: string;
  /** For how long a device has been online. */
  since?: string;
  /** What the text leaves open. */
  explanation?: string;
}

type Known = Pick<Device, 'isOnline' | 'isUnreachable' | 'vital' | 'last_status_change'>;

/** How a device is. Colour is for what needs a person: an important device that is gone. */
export function deviceStatus(device: Known): DeviceStatus {
  const { isOnline, isUnreachable, vital, last_status_change } = device;
  const since = fromNow(last_status_change, { withoutSuffix: true });
  if (isUnreachable) {
    return {
      text: translate('KIT.SILENT'),
      goneFor: since,
      shape: 'ring',
      variant: 'neutral',
      explanation: translate('DEVICE.ROW.MAY_BE_SILENT'),
    };
  }
  if (isOnline) {
    return { text: translate('KIT.ONLINE'), shape: 'round', variant: 'success', since };
  }
  if (isOnline === false) {
    return {
      text: translate('KIT.OFFLINE'),
      goneFor: since,
      shape: 'square',
      variant: vital ? 'negative' : 'neutral',
    };
  }
  // Null: somebody has cut the device off from the network.
  const key = isOnline === null ? 'DEVICE.ROW.BLOCKED' : 'DEVICE.ROW.NOT_MONITORED';
  return { text: translate(key), shape: 'ring', variant: 'neutral' };
}
