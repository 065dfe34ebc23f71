import '../../core/entities.texts';
import type { Right } from '@/platform/right';
import type { Outlet } from './outlets';

interface Host {
  isOnline?: boolean | null | undefined;
  /** Nobody switches anything on a device that asks for credentials. */
  isUnlocked: boolean;
}

/** Whether an outlet can be turned off and on now. */
export function canSwitchOutlet(host: Host, outlet: Outlet | undefined): Right {
  if (!host.isOnline) return 'OUTLET.RIGHTS.HOST_OFFLINE';
  if (!host.isUnlocked) return 'OUTLET.RIGHTS.HOST_LOCKED';
  if (outlet?.isOn === undefined) return 'OUTLET.RIGHTS.UNKNOWN';
  if (outlet.switching) return 'OUTLET.RIGHTS.SWITCHING';
  return Boolean(outlet.can_write) || 'OUTLET.RIGHTS.READ_ONLY';
}

/** Whether it can take the power away for a moment. Some outlets know nothing else. */
export function canCycleOutlet(host: Host & { cycles: boolean }, outlet: Outlet): Right {
  if (outlet.type === 'REBOOTABLE') return Boolean(host.isOnline) || 'OUTLET.RIGHTS.HOST_OFFLINE';
  const right = canSwitchOutlet(host, outlet);
  if (right !== true) return right;
  if (!outlet.isOn) return 'OUTLET.RIGHTS.OFF';
  return host.cycles || 'OUTLET.RIGHTS.NO_CYCLE';
}
