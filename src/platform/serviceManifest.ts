import type { ServiceFactories } from './injector';
import type { Dictionary } from './texts';

/**
 * What `<feature>.services.ts` exports as `manifest`: all that a feature needs once somebody is
 * signed in. All manifests travel in one script, which the sign-in fetches.
 */
export interface ServiceManifest {
  services?: ServiceFactories;
  texts?: Dictionary[];
}

let load: () => Promise<unknown> = async () => {};

export function setServiceLoader(loader: () => Promise<unknown>): void {
  load = loader;
}

/** Settles when every service, text and reducer of the application is there. */
export function loadServices(): Promise<unknown> {
  return load();
}
