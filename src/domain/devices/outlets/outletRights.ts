import '../../core/entities.texts';
import type { Right } from '@/platform/right';
import type { Outlet } from './outlets';

interface Host {
  isOnline?: boolean | null | undefined;
  /** Nobody switches anything on a device that asks for credentials. */
  isUnlocked: boolean;
}

/** What a host says of its outlets as a whole. */
interface Cycling {
  typeCapabilities?: { cycle?: boolean } | undefined;
  /** One of its outlets can only be cycled. */
  rebootable_outlet?: boolean | undefined;
}

/** Such an outlet has no switch: it only goes off and on again. */
export const isOnlyCycled = ({ type }: Pick<Outlet, 'type'>): boolean => type === 'REBOOTABLE';

/** Whether an outlet can be turned off and on now. */
export function canSwitchOutlet(host: Host, outlet: Outlet | undefined): Right {
  if (!host.isOnline) return 'OUTLET.RIGHTS.HOST_OFFLINE';
  if (!host.isUnlocked) return 'OUTLET.RIGHTS.HOST_LOCKED';
  if (outlet?.isOn === undefined) return 'OUTLET.RIGHTS.UNKNOWN';
  if (outlet.switching) return 'OUTLET.RIGHTS.SWITCHING';
  return Boolean(outlet.can_write) || 'OUTLET.RIGHTS.READ_ONLY';
}

/** Whether an outlet takes the power away for a moment, once its host lets somebody do it. */
export function isCyclable(host: Cycling, outlet: Outlet): Right {
  const { typeCapabilities: type, rebootable_outlet } = host;
  const knowsHow = outlet.type === 'POE' || type?.cycle || (type && rebootable_outlet);
  if (!knowsHow) return 'OUTLET.RIGHTS.NO_CYCLE';
  if (!outlet.can_write) return 'OUTLET.RIGHTS.READ_ONLY';
  return (outlet.isOn ?? isOnlyCycled(outlet)) || 'OUTLET.RIGHTS.OFF';
}

/** Whether somebody can take the power away for a moment now. */
export function canCycleOutlet(host: Host & Cycling, outlet: Outlet): Right {
  const right = isCyclable(host, outlet);
  if (right !== true) return right;
  if (isOnlyCycled(outlet)) return Boolean(host.isOnline) || 'OUTLET.RIGHTS.HOST_OFFLINE';
  return canSwitchOutlet(host, outlet);
}
