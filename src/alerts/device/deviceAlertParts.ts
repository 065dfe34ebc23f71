import type { ComponentType } from 'react';
import type { Device } from '@/entities/Device';

declare module '@/platform/feature' {
  interface Feature {
    /** Cards about the alerts of a device: on its own screen, and in a window from its site's alerts. */
    deviceAlertSections?: DeviceAlertSection[];
  }
}

export interface DeviceAlertSection {
  id: string;
  /** Small numbers come first; what the person is told by a profile has 0. */
  order: number;
  /** In the second column, where there is room for two. */
  isBeside?: boolean;
  isShown(device: Device): boolean | undefined;
  /** It finds its device with `useDevice`. */
  component: () => Promise<ComponentType>;
}
