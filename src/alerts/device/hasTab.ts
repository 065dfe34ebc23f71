import type { DeviceTabKey } from '@/devices/detail/deviceParts';
import type { Device } from '@/domain/devices/Device';
import { slot } from '@/platform/feature';

/** Whether the screen of the device has this tab, for buttons that lead there. */
export const hasTab = (device: Device, key: DeviceTabKey): boolean =>
  slot('deviceTabs').some((tab) => tab.key === key && tab.isOffered(device));
