/*
 * Maps the names of the service's events to the label, icons and look of their rows. The bare
 * import brings in the module that adds the history keys to the platform's `Texts`.
 */
import './history.texts';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';

interface HistoryKind {
  /**
   * A key and not the words themselves; the row translates it when it is drawn.
   */
  label: TextKey;
  /** They lie on one another. */
  icons: readonly IconName[];
  /**
   * Becomes the end of the row's class name, as in `tvx-history-list__event--offline`, so a new
   * look needs a style of that name to be seen.
   */
  look: 'online' | 'offline' | 'notice' | 'plain';
}

/** How the service's events are told; others have no words. */
export const historyKinds: Readonly<Record<string, HistoryKind>> = {
  DOWN: { label: 'DEVICE.DETAILS.HISTORY.DEVICE_GOES_DOWN', icons: ['offline'], look: 'offline' },
  UP: { label: 'DEVICE.DETAILS.HISTORY.DEVICE_GOES_UP', icons: ['online'], look: 'online' },
  CONFIGURATION_CHANGE: {
    label: 'DEVICE.DETAILS.HISTORY.DEVICE_CONFIGURATION_CHANGE',
    icons: ['device-config-1', 'config-change'],
    look: 'plain',
  },
  CONFIGURATION_MISALIGNMENT: {
    label: 'DEVICE.DETAILS.HISTORY.DEVICE_CONFIGURATION_MISALIGNMENT',
    icons: ['device-config-1', 'misalignment'],
    look: 'plain',
  },
  IP_CHANGE: {
    label: 'DEVICE.DETAILS.HISTORY.IP_CHANGE',
    icons: ['reboot-arrow-up', 'reboot-arrow-down'],
    look: 'plain',
  },
  IP_CONFLICT_DETECTION: {
    label: 'DEVICE.DETAILS.HISTORY.IP_CONFLICT_DETECTED',
    icons: ['ip-conflict-detected'],
    look: 'notice',
  },
  IP_CONFLICT_RESOLUTION: {
    label: 'DEVICE.DETAILS.HISTORY.IP_CONFLICT_RESOLVED',
    icons: ['ip-conflict-resolved'],
    look: 'plain',
  },
};
