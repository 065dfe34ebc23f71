/*
 * Lists the shell's services by name and types three of them for the injector.
 */
import { hotkeysService } from '@/platform/hotkeysService';
import { runAfter, runEvery } from '@/platform/lifetime';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { utmService } from '@/session/utmService';
import { appLifecycle } from './appLifecycle';
import { eventsListenerService } from './eventsListenerService';

declare module '@/platform/injector' {
  interface Services {
    appLifecycle: typeof appLifecycle;
    schedulerService: { runAfter: typeof runAfter; runEvery: typeof runEvery };
    utmService: typeof utmService;
  }
}

/**
 * Each name leads to a function that hands out its service when called; the modules behind them
 * are already loaded by the imports above.
 */
export const manifest: ServiceManifest = {
  services: {
    appLifecycle: () => appLifecycle,
    eventsListenerService: () => eventsListenerService,
    hotkeysService: () => hotkeysService,
    schedulerService: () => ({ runAfter, runEvery }),
    utmService: () => utmService,
  },
};
