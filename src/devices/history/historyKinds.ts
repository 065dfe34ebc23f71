import './history.texts';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';

interface HistoryKind {
  label: TextKey;
  icon: IconName;
  look: 'online' | 'offline' | 'notice' | 'plain';
}

/** How the service's events are told; others have no words. */
export const historyKinds: Readonly<Record<string, HistoryKind>> = {
  DOWN: { label: 'DEVICE.DETAILS.HISTORY.DEVICE_GOES_DOWN', icon: 'offline', look: 'offline' },
  UP: { label: 'DEVICE.DETAILS.HISTORY.DEVICE_GOES_UP', icon: 'online', look: 'online' },
  CONFIGURATION_CHANGE: {
    label: 'DEVICE.DETAILS.HISTORY.DEVICE_CONFIGURATION_CHANGE',
    icon: 'config-change',
    look: 'plain',
  },
  CONFIGURATION_MISALIGNMENT: {
    label: 'DEVICE.DETAILS.HISTORY.DEVICE_CONFIGURATION_MISALIGNMENT',
    icon: 'misalignment',
    look: 'plain',
  },
  IP_CHANGE: { label: 'DEVICE.DETAILS.HISTORY.IP_CHANGE', icon: 'ip-change', look: 'plain' },
  IP_CONFLICT_DETECTION: {
    label: 'DEVICE.DETAILS.HISTORY.IP_CONFLICT_DETECTED',
    icon: 'ip-conflict-detected',
    look: 'notice',
  },
  IP_CONFLICT_RESOLUTION: {
    label: 'DEVICE.DETAILS.HISTORY.IP_CONFLICT_RESOLVED',
    icon: 'ip-conflict-resolved',
    look: 'plain',
  },
};
