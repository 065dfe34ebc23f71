import type { TextKey } from '@/platform/texts';

declare module '@/platform/feature' {
  interface Parts {
    /** Tabs of the open site; one shows when its user may see the screen behind it. */
    siteTabs?: SiteTab[];
  }
}

export interface SiteTab {
  /** A state below `app.agent`, which shows in the site's frame. */
  state: string;
  label: TextKey;
  /** False where its screen would be empty. */
  isOffered?: () => boolean;
}

/** The order of the tabs from left to right; tabs that are not named follow. */
export const tabOrder = [
  'app.agent',
  'app.agent.devices',
  'app.agent.alerts',
  'app.agent.network_topology',
  'app.agent.security',
  'app.agent.nettools',
  'app.agent.reports',
  'app.agent.activityLog',
  'app.agent.details',
];
