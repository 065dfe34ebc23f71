/**
 * The application's services by name. Whoever owns a service adds its type here:
 *
 *   declare module '@/platform/injector' {
 *     interface Services { deviceService: DeviceService }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Services {}

type ServiceName = keyof Services;
export type ServiceFactories = { [Name in ServiceName]?: () => Services[Name] };

const factories = new Map<string, () => unknown>();
const singletons = new Map<string, unknown>();

export function registerServices(services: ServiceFactories): void {
  for (const [name, create] of Object.entries(services)) factories.set(name, create);
}

/** The one instance of a service, made on first use. */
export function inject<Name extends ServiceName>(name: Name): Services[Name] {
  const service = injectOptional(name);
  if (service === undefined) throw new Error(`No service "${name}" is registered`);
  return service;
}

/** For callers that do without a service where the edition or the page has none. */
export function injectOptional<Name extends ServiceName>(name: Name): Services[Name] | undefined {
  if (!singletons.has(name)) {
    const create = factories.get(name);
    if (!create) return undefined;
    const service = create();
    singletons.set(name, service);
    // One whose script did not arrive is asked for anew.
    if (service instanceof Promise) service.catch(() => singletons.delete(name));
  }
  return singletons.get(name) as Services[Name];
}
