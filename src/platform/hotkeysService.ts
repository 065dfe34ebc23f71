import { isFindKey } from './isFindKey';

declare module './injector' {
  interface Services {
    hotkeysService: typeof hotkeysService;
  }
}

const PAUSE = 50;

let bound = new AbortController();

/** The keys by which people search, for screens that take them over from the browser. */
export const hotkeysService = {
  registerFindHotKeys(onFind?: () => void, afterFind?: () => void): void {
    hotkeysService.unregisterFindHotKeys();
    const find = (event: KeyboardEvent) => {
      if (!isFindKey(event)) return;
      event.preventDefault();
      onFind?.();
      if (afterFind) setTimeout(afterFind, PAUSE);
    };
    document.addEventListener('keydown', find, { signal: bound.signal });
  },

  unregisterFindHotKeys(): void {
    bound.abort();
    bound = new AbortController();
  },
};
