import './elements.texts';
import type { DeviceGroup } from '@/domain/devices/DeviceGroup';
import type { TextKey } from '@/platform/texts';

export interface ElementState {
  /** Null while nobody can know, absent where it means nothing. */
  isOnline?: boolean | null | undefined;
  /** It does not answer, and may do so. */
  isUnreachable?: boolean | undefined;
  isJammed?: boolean | undefined;
  isOnRebooting?: boolean | undefined;
  /** The type of a device group; one of people is at home or away. */
  groupType?: DeviceGroup['type'] | undefined;
}

interface ElementStatus {
  label: TextKey;
  variant: 'success' | 'negative' | 'neutral';
}

/** The one rule for what a row says about its element. Blocked beats restarting, and that the rest. */
export function elementStatus(state: ElementState): ElementStatus | undefined {
  const { isOnline, isUnreachable, isJammed, isOnRebooting, groupType } = state;
  if (isJammed && groupType !== 'FAMILY') return { label: 'BLOCKED_STATUS', variant: 'neutral' };
  if (isOnRebooting) return { label: 'REBOOTING_STATUS', variant: 'negative' };
  if (isOnline === undefined || groupType === 'FAMILY') return undefined;
  if (isUnreachable) return { label: 'KIT.SILENT', variant: 'neutral' };
  if (isOnline === null) return { label: 'UNKNOWN_STATUS', variant: 'neutral' };
  if (isOnline) {
    return { label: groupType ? 'AT_HOME_STATUS' : 'ONLINE_STATUS', variant: 'success' };
  }
  return { label: groupType ? 'AWAY_STATUS' : 'OFFLINE_STATUS', variant: 'negative' };
}
