import type { ComponentType } from 'react';
import type { RootState } from '@/domain/core/store';
import type { User } from '@/domain/people/User';
import type { TextKey } from '@/platform/texts';

declare module '@/platform/feature' {
  interface Parts {
    /** Tabs of the alert settings. */
    alertsMenu?: AlertsTab[];
  }
}

export type AlertsMenu = 'shared_alerts' | 'personal_alerts' | 'contact_channels';

export interface AlertsTab {
  menu: AlertsMenu;
  label: TextKey;
  /** For phones, where all tabs stand in one row. */
  shortLabel?: TextKey;
  /** Told what the account's presentation rules say. */
  isOffered?: (flags: RootState['side_menu']['items']) => boolean | undefined;
  /** How many things are in it, once that is known. */
  count?: (user: User) => number | undefined;
  /** Its main button goes into the header of the screen through `<Portal to="alert-settings">`. */
  component: () => Promise<ComponentType>;
}

/** From left to right. */
export const menuOrder: readonly AlertsMenu[] = [
  'shared_alerts',
  'personal_alerts',
  'contact_channels',
];
