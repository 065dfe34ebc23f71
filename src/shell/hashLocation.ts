import { BrowserLocationConfig, HashLocationService, type UIRouter } from '@uirouter/core';

/** The library's own adds to the history also what was to replace the last address. */
class HashLocation extends HashLocationService {
  override _set(state: unknown, title: string, url: string, replace: boolean): void {
    if (replace) history.replaceState(history.state, '', `#${url}`);
    else super._set(state, title, url, replace);
  }
}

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
