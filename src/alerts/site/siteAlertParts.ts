import type { AlertSection } from '../sections/AlertSections';

declare module '@/platform/feature' {
  interface Parts {
    /** Cards about what happens to the open site itself. */
    siteAlertSections?: SiteAlertSection[];
  }
}

export interface SiteAlertSection extends AlertSection {
  isShown(): boolean | undefined;
}
