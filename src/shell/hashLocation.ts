import { BrowserLocationConfig, HashLocationService, type UIRouter } from '@uirouter/core';
import { leaveLayerStep } from './layerStep';

/**
 * The library's own adds to the history also what was to replace the last address, and can't tell the
 * application's changes of the address from a person's.
 */
class HashLocation extends HashLocationService {
  override _get(): string {
    return readable(super._get());
  }

  override _set(_state: unknown, _title: string, url: string, replace: boolean): void {
    if (replace) history.replaceState(history.state, '', `#${url}`);
    else if (leaveLayerStep()) history.replaceState(null, '', `#${url}`);
    else history.pushState(null, '', `#${url}`);
  }
}

/** A "%" that somebody has typed, or a letter that a mail program has cut in half, stands for itself. */
const readable = (address: string): string =>
  address.replace(/(%[\da-f]{2})+|%/gi, (letters) => {
    try {
      decodeURIComponent(letters);
      return letters;
    } catch {
      return encodeURIComponent(letters);
    }
  });

/** Keeps the screen's address behind the "#". */
export function hashLocation(router: UIRouter) {
  const service = new HashLocation(router);
  const configuration = new BrowserLocationConfig(router);
  router.locationService = service;
  router.locationConfig = configuration;
  return {
    name: 'hashLocation',
    dispose() {
      router.dispose(service);
      router.dispose(configuration);
    },
  };
}
