import type { ComponentType } from 'react';
import type { Device } from '@/domain/devices/Device';
import type { IconName } from '@/kit/SvgIcon';
import type { Right } from '@/platform/right';
import type { TextKey } from '@/platform/texts';
import type { DeviceHost } from './DeviceHost';

/**
 * What other features add to the screen of a device, whichever place it is shown in. Each part says for
 * which devices it is there; it is asked again whenever something about the device has changed.
 */
declare module '@/platform/feature' {
  interface Parts {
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
  /** "info" is always there. */
  key: DeviceTabKey;
  label: TextKey;
  isOffered(device: Device): boolean | undefined;
  /** Locked until the device accepts a password for this, such as "os-management". */
  purpose?: string;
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

/**
 * A card of the tab "info". One that has nothing to tell draws nothing. `deviceRights.ts` has what
 * most of them ask in `isShown`.
 */
export interface DeviceSection {
  id: string;
  /**
   * Beside each other stand two columns, each in this order; on a wide screen the narrow ones from 30 on
   * have a third:
   * - narrow, after the facts: 5 missing credentials, 10 what it hangs on, 20 outlets and power,
   *   30 services, 40 credentials, 45 system information, 60 documentation and portal links
   * - wide, after what is wrong: 5 connect, 10 delay, 20 panels of its maker, 50 history
   */
  order: number;
  /** Beside the facts, where charts and tables have room. */
  isWide?: boolean;
  /** A wide one that shares its row with nobody. */
  fillsRow?: boolean;
  isShown(device: Device): boolean | undefined;
  component: () => Promise<ComponentType>;
}

/** What people may change among the facts of a device; "details" is the card as a whole. */
export type DeviceFact = 'details' | 'address' | 'location' | 'importance' | 'note';

export interface DeviceAction {
  id: string;
  icon: IconName;
  label: TextKey | ((device: Device) => string);
  /** How the menu groups it; one that only changes a fact stands beside that fact alone. */
  group: 'switch' | 'now' | 'setting' | 'removal' | 'fact';
  isShown(device: Device): boolean | undefined;
  /** When it can't be done now it stays in its place, with the reason. */
  right?(device: Device): Right;
  /** What it does, or the value that a setting has. */
  hint?(device: Device): string | undefined;
  /** The facts of the device offer it beside this one, also where it is empty. */
  edits?: DeviceFact;
  /** For an action that is a switch: its present state. */
  isOn?(device: Device): boolean | undefined;
  /** How near to hand it is: the highest two or three stand beside the name. */
  urgency?(device: Device): number;
  /** Given the new state of a switch. */
  run(device: Device, host: DeviceHost, isOn?: boolean): unknown;
}
