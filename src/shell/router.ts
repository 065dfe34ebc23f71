import type { Transition, UIRouter } from '@uirouter/core';
import { servicesPlugin, UIRouterReact } from '@uirouter/react';
import { slot } from '@/platform/feature';
import { hashLocation } from './hashLocation';
import type { Access } from './screenState';

declare module '@/platform/injector' {
  interface Services {
    router: UIRouter;
  }
}

export function createRouter(): UIRouterReact {
  const router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(hashLocation);
  // A refused or superseded navigation is no error; the hooks say what a person needs to know.
  router.stateService.defaultErrorHandler((error) => console.info(String(error)));
  return router;
}

/** What the feature that owns a state says about who may see it. */
export function accessOf(state: string): Access | undefined {
  const declared = slot('states').find(({ name }) => name === state);
  return declared && (declared.access ?? {});
}

export function nameOf(transition: Transition): { from: string; to: string } {
  return { from: transition.from().name ?? '', to: transition.to().name ?? '' };
}
