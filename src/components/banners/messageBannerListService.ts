import { runAfter, sessionLifetime } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';
import type { TvxButtonType } from '../classic/TvxButton';

declare module '@/platform/injector' {
  interface Services {
    messageBannerListService: typeof messageBannerListService;
  }
}

export interface MessageBannerOptions {
  bannerType?: 'positive' | 'negative';
  title?: string;
  message?: string;
  mainButtonLabel?: string;
  mainButtonCallback?: () => void;
  secondaryButtonType?: TvxButtonType;
  secondaryButtonLabel?: string;
  secondaryButtonCallback?: () => void;
  showContactSupport?: boolean;
  showCloseButton?: boolean;
  /** Runs when the person closes it, not when it leaves by itself. */
  onCloseButton?: () => void;
  /** Milliseconds that it stays; 0: until somebody closes it. */
  timeout?: number;
}

export interface ShownMessageBanner extends MessageBannerOptions {
  _id: number;
}

/** While the pointer rests on a banner, it looks again this much later. */
const PATIENCE = 1000;

const messageBannerList: ShownMessageBanner[] = [];
const lockedIds: number[] = [];
let nextId = 0;

function remove(banner: ShownMessageBanner): void {
  const place = messageBannerList.indexOf(banner);
  if (place >= 0) messageBannerList.splice(place, 1);
  liveChanged();
}

function expire(banner: ShownMessageBanner, wait: number, session: AbortSignal): void {
  runAfter(
    wait,
    () => (lockedIds.includes(banner._id) ? expire(banner, PATIENCE, session) : remove(banner)),
    session,
  );
}

/** Short notices after an action, stacked over the screen. */
export const messageBannerListService = {
  /** In the order in which they came. */
  messageBannerList,

  /** Returns a function that takes the banner away. */
  pushMessage(options: MessageBannerOptions = {}): () => void {
    const banner = { timeout: 3000, ...options, _id: nextId++ };
    const session = sessionLifetime.signal;
    const takeAway = () => remove(banner);
    messageBannerList.push(banner);
    if (banner.timeout) expire(banner, banner.timeout, session);
    // What one user was told is nothing for the next.
    session.addEventListener('abort', takeAway, { once: true });
    liveChanged();
    return takeAway;
  },

  /** Keeps a banner that somebody is reading. */
  lockMessage(id: number): void {
    lockedIds.push(id);
  },

  unlockMessage(id: number): void {
    const place = lockedIds.indexOf(id);
    if (place >= 0) lockedIds.splice(place, 1);
  },
};
