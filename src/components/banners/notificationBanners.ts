import { latestLifetime, runAfter } from '@/platform/lifetime';
import type { NotificationOptions } from './notificationBannerService';

interface NotificationBanner extends NotificationOptions {
  id: number;
  visible: boolean;
  /** A newer banner has taken its place. */
  hideWithoutAnimation?: boolean;
}

/** Milliseconds after the request. */
const SHOWN = 500;
const OLDER_HIDDEN = 800;
const HIDDEN = 4500;
const GONE = 4800;
/** How long a banner takes to leave. */
const EXIT = 300;

/** The banners of one place on the page, from the request until they have left. */
export function createNotificationBanners(lifetime: AbortSignal) {
  const untilNext = latestLifetime(lifetime);
  let banners: NotificationBanner[] = [];
  let lastId = 0;

  return {
    read: () => banners.map((banner) => ({ ...banner })),

    show({ message, type, callback }: NotificationOptions): void {
      if (!message) return;
      const older = [...banners];
      const banner: NotificationBanner = { id: ++lastId, message, type, callback, visible: false };
      const stay = untilNext();
      const showIt = () => {
        banner.visible = true;
      };
      const hideOlder = () => {
        for (const one of older) Object.assign(one, { visible: false, hideWithoutAnimation: true });
      };
      const hideIt = () => {
        banner.visible = false;
      };
      const empty = () => {
        banners = [];
      };
      banners.push(banner);
      runAfter(SHOWN, showIt, lifetime);
      runAfter(OLDER_HIDDEN, hideOlder, lifetime);
      runAfter(HIDDEN, hideIt, stay);
      runAfter(GONE, empty, stay);
    },

    /** Takes away what is there now; a tapped banner may raise the next one itself. */
    closeAll(): void {
      // A banner that has not come in yet has nothing to leave with.
      banners = banners.filter(({ visible }) => visible);
      const closed = [...banners];
      for (const banner of closed) banner.visible = false;
      const empty = () => {
        banners = banners.filter((banner) => !closed.includes(banner));
      };
      runAfter(EXIT, empty, lifetime);
    },
  };
}
