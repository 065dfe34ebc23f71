import type { ServiceFactories } from './injector';

/**
 * What `<feature>.services.ts` exports as `manifest`: the services that others call by name, reducers and
 * moments. Those below the features and of the sites come while people type their password, all others
 * once the first list stands.
 */
export interface ServiceManifest {
  /** What few ask for comes when it is asked for: its factory gives a promise. */
  services?: ServiceFactories;
}

let load: () => Promise<unknown> = async () => {};

export function setServiceLoader(loader: () => Promise<unknown>): void {
  load = loader;
}

/** Settles when the services and reducers are there that the first list needs. */
export function loadServices(): Promise<unknown> {
  return load();
}
