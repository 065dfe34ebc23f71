import type { CardSection } from '@/components/CardSections';
import type { Device } from '@/domain/devices/Device';

declare module '@/platform/feature' {
  interface Parts {
    /** Cards about the alerts of a device: on its own screen, and in a window from its site's alerts. */
    deviceAlertSections?: DeviceAlertSection[];
  }
}

/** It finds its device with `useDevice`. */
interface DeviceAlertSection extends CardSection {
  isShown(device: Device): boolean | undefined;
}
