import type { IconName } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';

declare module '@/platform/feature' {
  interface Feature {
    /** Entries of the side menu; one shows when its user may see the state behind it. */
    menu?: MenuEntry[];
  }
}

export interface MenuEntry {
  state: string;
  label: TextKey;
  icon: IconName;
}
