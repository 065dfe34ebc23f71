import type { ShellEvent } from '@/platform/electronEventService';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';

declare module '@/platform/injector' {
  interface Services {
    softwareUpdate: ReturnType<typeof createSoftwareUpdate>;
  }
}

/** What the desktop shell last told about its own update. */
export function createSoftwareUpdate() {
  let news: ShellEvent | undefined;
  inject('electronEventService').addEventListener((type) => {
    news = type;
  });
  return {
    getNews: () => news,
    forgetNews(): void {
      news = undefined;
      liveChanged();
    },
  };
}
