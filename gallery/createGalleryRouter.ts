import { memoryLocationPlugin } from '@uirouter/core';
import { servicesPlugin, UIRouterReact } from '@uirouter/react';
import { slot } from '@/platform/feature';

/** Knows the addresses of all screens, so that links can be drawn, and leads to none. */
export function createGalleryRouter(): UIRouterReact {
  const router = new UIRouterReact();
  router.plugin(servicesPlugin);
  router.plugin(memoryLocationPlugin);
  router.stateRegistry.register({ name: 'app' });
  for (const { name, url, params } of slot('states')) {
    router.stateRegistry.register({ name, ...(url && { url }), ...(params && { params }) });
  }
  return router;
}
