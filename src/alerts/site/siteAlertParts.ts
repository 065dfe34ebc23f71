import type { AlertSection } from '../sections/AlertSections';

declare module '@/platform/feature' {
  interface Feature {
    /** Cards about what happens to the open site itself. */
    siteAlertSections?: SiteAlertSection[];
  }
}

export interface SiteAlertSection extends AlertSection {
  isShown(): boolean | undefined;
}
