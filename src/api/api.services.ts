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
  const all: Record<string, Action> = { ...defaultActions, ...actions };
  type Call = (typeof resource)['get'];
  const calls = Object.entries<Call>(resource).map(([name, call]): [string, Call] => [
    name,
    (first, ...others) =>
      others.length === 0 && sendsBody(all[name] ?? {}) ? call({}, first) : call(first, ...others),
  ]);
  return Object.fromEntries(calls) as typeof resource;
};

export const manifest: ServiceManifest = { services: { tvxResource: () => resourceAt } };
