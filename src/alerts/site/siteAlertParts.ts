import type { CardSection } from '@/components/CardSections';

declare module '@/platform/feature' {
  interface Parts {
    /** Cards about what happens to the open site itself. */
    siteAlertSections?: SiteAlertSection[];
  }
}

interface SiteAlertSection extends CardSection {
  isShown(): boolean | undefined;
}
