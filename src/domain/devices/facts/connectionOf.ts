import type { DeviceRecord } from '@/requests/devices/deviceRecord';

export interface Connection {
  /** Null while the device's network access is cut off on purpose. */
  isOnline?: boolean | null | undefined;
  isUnreachable?: boolean;
}

type Known = Pick<DeviceRecord, 'protocol' | 'status' | 'is_jammed' | 'has_custom_offline'> &
  Connection;

/** A device that may be silent for long counts as online while it is merely unreachable. */
export function connectionOf(device: Known, typeMayBeSilent: boolean): Connection {
  if (device.protocol === 'DUMMY') return { isOnline: undefined };
  if (device.is_jammed) return { isOnline: null, isUnreachable: false };
  const mayBeSilent = typeMayBeSilent || Boolean(device.has_custom_offline);
  switch (device.status) {
    case 'ONLINE':
      return { isOnline: true, isUnreachable: false };
    case 'OFFLINE':
      return { isOnline: mayBeSilent, isUnreachable: mayBeSilent };
    case 'DOWN':
      return { isOnline: false, isUnreachable: false };
    default:
      return {};
  }
}

interface Silence {
  /** Seconds. */
  grace_period?: number | undefined;
  has_custom_offline?: boolean | undefined;
  /** Seconds that the device's type allows. */
  customGracePeriod?: number | undefined;
  /** The device reports through an agent that can't be reached. */
  isOutOfReach: boolean;
}

export interface StatusTime {
  device_grace_period: { hours: number; minutes: number };
  status_time: string;
}

/** After how long a silent device counts as offline. */
export function statusTimeOf(silence: Silence): StatusTime {
  const total = Math.floor((silence.grace_period ?? 0) / 60);
  const device_grace_period = { hours: Math.floor(total / 60), minutes: total % 60 };
  const { hours, minutes } = device_grace_period;
  if (silence.has_custom_offline) {
    const status_time = `${hours ? `${hours} hr ` : ''}${minutes ? `${minutes} min` : ''}`;
    return { device_grace_period, status_time };
  }
  if (silence.customGracePeriod) {
    return { device_grace_period, status_time: `${silence.customGracePeriod / 60} min` };
  }
  if (!silence.isOutOfReach) return { device_grace_period, status_time: '30 sec' };
  return { device_grace_period: { hours: 0, minutes: 15 }, status_time: '5 min' };
}
