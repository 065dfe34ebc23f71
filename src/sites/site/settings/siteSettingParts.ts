import type { CardSection } from '@/components/CardSections';
import { slot } from '@/platform/feature';

declare module '@/platform/feature' {
  interface Parts {
    /** Cards on the settings of the open site. */
    siteSettingSections?: SiteSettingSection[];
  }
}

interface SiteSettingSection extends CardSection {
  isShown(): boolean | undefined;
}

/** Without a card the tab would lead to an empty screen. */
export const hasSettings = (): boolean =>
  slot('siteSettingSections').some(({ isShown }) => isShown());
