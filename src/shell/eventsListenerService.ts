/*
 * Tells whether the window is narrower than the mobile breakpoint, measured anew at each read, so
 * no resize is missed.
 */
import { MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';

declare module '@/platform/injector' {
  interface Services {
    eventsListenerService: typeof eventsListenerService;
  }
}

/** How the window is laid out now. */
export const eventsListenerService = {
  data: {
    get isMobileLayout(): boolean {
      return window.innerWidth < MOBILE_LAYOUT_BREAKPOINT;
    },
  },
};
