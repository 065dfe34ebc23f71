import type { ServiceManifest } from '@/platform/serviceManifest';
import { type Action, type ResourceDefaults, tvxResource } from './tvxResource';

declare module '@/platform/injector' {
  interface Services {
    tvxResource: typeof resourceAt;
  }
}

/** As others call it: the address is whole, and a parameter without a value leaves its segment out. */
const resourceAt = <Custom extends string = never>(
  address: string,
  defaults: ResourceDefaults = {},
  actions: Partial<Record<Custom, Action>> = {},
  _options?: object,
) =>
  tvxResource<Custom>(address.replace(/\/:(\w+)(?=\/|$)/g, '/:$1?'), {
    base: () => '',
    defaults,
    actions,
    takesLoneBody: true,
  });

export const manifest: ServiceManifest = { services: { tvxResource: () => resourceAt } };
