/*
 * Keeps the newest event that the shell's event service reports, each one replacing the last,
 * until `forgetNews` empties it and calls `liveChanged`.
 */
import type { ShellEvent } from './electronEventService';
import { inject } from './injector';
import { liveChanged } from './live';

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
