import type { ServiceFactories } from './injector';
import type { Dictionary } from './texts';

/**
 * What `<feature>.services.ts` exports as `manifest`: all that a feature needs once somebody is
 * signed in. All manifests travel in one script of their own.
 */
export interface ServiceManifest {
  services?: ServiceFactories;
  texts?: Dictionary[];
}
