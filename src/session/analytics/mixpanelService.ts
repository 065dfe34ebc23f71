/*
 * Passes events and facts about people to the analytics library and copies events to the tag
 * manager's dataLayer. Loading starts when the service is created; calls made meanwhile are queued
 * and run in order once the library reports that it is ready. Calls to the library go through
 * tell, which keeps its exceptions from the callers.
 */
import { logFailure } from '@/api/failure';
import { inject, injectOptional } from '@/platform/injector';
import { loadScript } from '@/platform/loadScript';
import { settings } from '@/platform/settings';
import type { AnalyticsLibrary } from './analyticsLibrary';

declare module '@/platform/injector' {
  interface Services {
    mixpanelService: ReturnType<typeof createMixpanelService>;
  }
}

/**
 * track and people need wrappers of their own; the other operations are passed on by name.
 */
type Operation = Exclude<keyof AnalyticsLibrary, 'track' | 'people'>;
type Properties = Record<string, unknown>;

/** Tells the analytics service what people do. Until its library is there calls wait, in their order. */
export function createMixpanelService() {
  /** Events that wait for the library; undefined where the deployment has no analytics. */
  let waiting: (() => unknown)[] | undefined;
  // Set once the library is ready, and so also the sign that calls need not wait.
  let eventName: ((event: string) => string) | undefined;
  let isDisabled = false;

  // Only a call that runs at once gives its result back. A queued one returns undefined, and with
  // neither library nor queue the call is dropped.
  const onceLoaded = (call: () => unknown) => {
    if (eventName) return call();
    waiting?.push(call);
    return undefined;
  };

  // The switch is read when the call runs, so disable also stops what was queued before it. The
  // result is undefined if nothing was called and null if the library threw.
  const tell = (call: (library: AnalyticsLibrary) => unknown) => {
    if (isDisabled || !window.mixpanel) return undefined;
    try {
      return call(window.mixpanel);
    } catch (error) {
      logFailure('The analytics library failed', error);
      return null;
    }
  };

  const passOn = <Name extends Operation>(name: Name) =>
    ((...args: unknown[]) =>
      onceLoaded(() =>
        tell((library) => (library[name] as (...args: unknown[]) => unknown)(...args)),
      )) as AnalyticsLibrary[Name];

  const loadLibrary = async () => {
    const { MIXPANEL_URL: address, MIXPANEL_TOKEN: token } = settings;
    if (!address || !token) return;
    // Loaders that are deployed apart take the same library.
    window.MIXPANEL_CUSTOM_LIB_URL = address;
    // Set before the first await, so the queue exists by the time createMixpanelService returns.
    waiting = [];
    try {
      const [names] = await Promise.all([import('./eventNames'), loadScript(address)]);
      const { MIXPANEL_PROXY_ENDPOINT: api_host } = settings;
      window.mixpanel?.init(token, {
        ...(api_host && { api_host }),
        loaded() {
          // Has to come before the queue is emptied, since the waiting events need it for their
          // names.
          eventName = names.eventName;
          for (const call of waiting?.splice(0) ?? []) call();
        },
      });
    } catch (error) {
      // Without a queue later calls are dropped instead of piling up for a library that will not
      // come.
      waiting = undefined;
      logFailure('The analytics library did not load', error);
    }
  };
  void loadLibrary();

  return {
    /** By the key of the event's name or by the name itself. */
    track(event: string, more?: Properties, hasPrefix = true): void {
      // Read at the time of the call, so that a queued event keeps the state it happened in. A
      // state in more takes precedence.
      const properties = { state: injectOptional('router')?.globals.current.name, ...more };
      onceLoaded(() => {
        const place = inject('agentIFrameService').isOnAgent() ? 'Agent - ' : 'WebApp - ';
        const name = `${hasPrefix ? place : ''}${eventName?.(event)}`;
        tell((library) => library.track(name, properties));
        // Outside tell, so the tag manager gets the event even if the library is disabled or has
        // failed.
        window.dataLayer ??= [];
        window.dataLayer.push({ event: name, ...properties });
      });
    },
    people: () => ({
      set: (properties: Properties) =>
        onceLoaded(() => tell(({ people }) => people.set(properties))),
      set_once: (properties: Properties) =>
        onceLoaded(() => tell(({ people }) => people.set_once(properties))),
    }),
    init: passOn('init'),
    reset: passOn('reset'),
    alias: passOn('alias'),
    identify: passOn('identify'),
    register: passOn('register'),
    register_once: passOn('register_once'),
    unregister: passOn('unregister'),
    set_group: passOn('set_group'),
    add_group: passOn('add_group'),
    get_group: passOn('get_group'),
    /** For the rest of the page's life. The tag manager still follows what happens. */
    disable(): void {
      isDisabled = true;
    },
  };
}
