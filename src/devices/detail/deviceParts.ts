import type { ComponentType } from 'react';
import type { Device } from '@/entities/Device';
import type { IconName } from '@/kit/SvgIcon';
import type { Right } from '@/platform/right';
import type { TextKey } from '@/platform/texts';
import type { DeviceHost } from './DeviceHost';

/**
 * What other features add to the screen of a device, whichever place it is shown in. Each part says for
 * which devices it is there; it is asked again whenever something about the device has changed.
 */
declare module '@/platform/feature' {
  interface Feature {
    deviceTabs?: DeviceTab[];
    deviceSections?: DeviceSection[];
    deviceActions?: DeviceAction[];
  }
}

export type DeviceTabKey =
  | 'info'
  | 'alerts'
  | 'snmp'
  | 'tcp'
  | 'configuration'
  | 'driver'
  | 'camera'
  | 'system'
  | 'config'
  | 'interfaces'
  | 'lldp';

export interface DeviceTab {
  key: DeviceTabKey;
  label: TextKey;
  isOffered(device: Device): boolean | undefined;
  /** It finds its device with `useDevice`. */
  component: () => Promise<ComponentType>;
}

/** From left to right. */
export const tabOrder: readonly DeviceTabKey[] = [
  'info',
  'alerts',
  'snmp',
  'tcp',
  'configuration',
  'driver',
  'camera',
  'system',
  'config',
  'interfaces',
  'lldp',
];

/** A card of the tab "info". */
export interface DeviceSection {
  id: string;
  /** Small numbers come first; the facts of the device have 0. */
  order: number;
  /** Beside the facts, where charts and tables have room. */
  isWide?: boolean;
  isShown(device: Device): boolean | undefined;
  component: () => Promise<ComponentType>;
}

export interface DeviceAction {
  id: string;
  icon: IconName;
  label: TextKey;
  /** How the menu groups it. */
  group: 'switch' | 'now' | 'setting' | 'removal';
  isShown(device: Device): boolean | undefined;
  /** When it can't be done now it stays in its place, with the reason. */
  right?(device: Device): Right;
  /** What it does, or the value that a setting has. */
  hint?(device: Device): string | undefined;
  /** Of a switch. */
  isOn?(device: Device): boolean | undefined;
  /** How near to hand it is: the highest two or three stand beside the name. */
  urgency?(device: Device): number;
  /** Given the new state of a switch. */
  run(device: Device, host: DeviceHost, isOn?: boolean): unknown;
}
