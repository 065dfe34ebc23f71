import type { ServiceManifest } from '@/platform/serviceManifest';
import {
  type Action,
  defaultActions,
  type ResourceDefaults,
  sendsBody,
  tvxResource,
} from './tvxResource';

declare module '@/platform/injector' {
  interface Services {
    tvxResource: typeof resourceAt;
  }
}

/**
 * As others call it: the address is whole, a parameter without a value leaves its segment out, and the only
 * argument of what sends a body is that body.
 */
const resourceAt = <Custom extends string = never>(
  address: string,
  defaults: ResourceDefaults = {},
  actions: Partial<Record<Custom, Action>> = {},
  _options?: object,
) => {
  const resource = tvxResource<Custom>(address.replace(/\/:(\w+)(?=\/|$)/g, '/:$1?'), {
    base: () => '',
    defaults,
    actions,
  });
  for (const [name, action] of Object.entries<Action>({ ...defaultActions, ...actions })) {
    if (!sendsBody(action)) continue;
    const call = resource[name as Custom];
    resource[name as Custom] = (...args) => (args.length === 1 ? call({}, args[0]) : call(...args));
  }
  return resource;
};

export const manifest: ServiceManifest = { services: { tvxResource: () => resourceAt } };
