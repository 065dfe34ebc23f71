import type { ComponentType } from 'react';
import type { RootState } from '@/domain/core/store';
import type { User } from '@/domain/people/User';
import type { UserFields } from '@/domain/people/userReducer';
import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';

declare module '@/platform/feature' {
  interface Feature {
    /** Entries of the side menu; one shows once the screen behind it is there and its user may see it. */
    menu?: MenuEntry[];
  }
}

/** What the account's presentation rules say about the menu. */
export type MenuFlags = RootState['side_menu']['items'];

export interface MenuEntry {
  state: string;
  label: TextKey;
  /** Stands in place of the label, once it has come. */
  Title?: ComponentType;
  icon: IconName;
  /** Marked as open also there, and below: places that have no entry of their own. */
  leadsTo?: readonly string[];
  /** Below the screens for every day, under a title of its own. */
  isSetup?: boolean;
  /** For what the access to the state does not tell. */
  isVisible?: (flags: MenuFlags, user: User) => boolean | undefined;
  /** A few words under the label. */
  description?: (user: Partial<UserFields>) => { text: TextKey; isWarning?: boolean };
  /** The screen is of use before there is a first site, too. */
  worksWithoutSites?: boolean;
  /** Told instead of opening the screen in the phone app, where there is no room for it. */
  phoneNotice?: { title: TextKey; subTitle: TextKey; popupId: string };
}
