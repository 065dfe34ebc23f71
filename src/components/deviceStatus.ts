import { isStateUnknown } from '@/domain/core/isStateUnknown';
import type { Device } from '@/domain/devices/Device';
import type { Connection } from '@/domain/devices/facts/connectionOf';
import { translate } from '@/kit/kit.texts';
import type { Status } from '@/kit/status/StatusBadge';

const looks = {
  ONLINE: { iconName: 'online', variant: 'success' },
  OFFLINE: { iconName: 'offline', variant: 'negative' },
  SILENT: { iconName: 'idle', variant: 'neutral' },
  BLOCKED: { iconName: 'idle', variant: 'neutral' },
  NOT_MONITORED: { iconName: 'idle', variant: 'neutral' },
} as const;

type State = keyof typeof looks;

export interface DeviceStatus extends Status {
  state: State;
}

interface Circumstances {
  /** Its site is away, so nobody knows how it is now, and nothing stands out. Live devices tell it. */
  isPast?: boolean | undefined;
  /** Only where the unimportant ones that are gone shall not stand out. */
  isImportant?: boolean | undefined;
}

/** The state of a device, with its word and its colour. */
export function deviceStatus(
  device: Connection & Partial<Pick<Device, 'getAgent'>>,
  { isPast = isStateUnknown(device.getAgent?.()), isImportant = true }: Circumstances = {},
): DeviceStatus {
  const state = stateOf(device);
  const { iconName, variant } = looks[state];
  const isCalm = isPast || (state === 'OFFLINE' && !isImportant);
  return {
    state,
    word: translate(isPast && state === 'ONLINE' ? 'KIT.WAS_ONLINE' : `KIT.${state}`),
    iconName,
    variant: isCalm ? 'neutral' : variant,
  };
}

/** Where only online or offline is told: one that may be silent for a while is online until then. */
export const onlineOrOffline = (device: Pick<Device, 'isOnline' | 'getAgent'>): DeviceStatus =>
  deviceStatus(
    { isOnline: Boolean(device.isOnline) },
    { isPast: isStateUnknown(device.getAgent()) },
  );

function stateOf({ isOnline, isUnreachable }: Connection): State {
  if (isUnreachable) return 'SILENT';
  if (isOnline) return 'ONLINE';
  if (isOnline === false) return 'OFFLINE';
  // Null: somebody has cut the device off from the network.
  return isOnline === null ? 'BLOCKED' : 'NOT_MONITORED';
}
