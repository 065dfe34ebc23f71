import { rootScope } from '@/platform/rootScope';

declare module '@/platform/injector' {
  interface Services {
    notificationBannerService: typeof notificationBannerService;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    'NotificationBanner:show': [banner: NotificationOptions];
    'NotificationBanner:closeAll': [];
  }
}

export interface NotificationOptions {
  /** Without a text nothing is shown. */
  message: string;
  type?: 'positive' | 'negative' | undefined;
  /** Runs when somebody taps it. */
  callback?: (() => void) | undefined;
}

/** Raises a strip with a message for a few seconds. */
export const notificationBannerService = {
  show(options: NotificationOptions): void {
    rootScope.$broadcast('NotificationBanner:show', options);
  },
  closeAll(): void {
    rootScope.$broadcast('NotificationBanner:closeAll');
  },
};
