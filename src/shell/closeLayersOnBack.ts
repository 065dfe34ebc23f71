import type { UIRouter } from '@uirouter/core';
import { openLayers } from '@/kit/layers/openLayer';

/**
 * The browser's back button gets past an open question. It must not be answered over the next screen,
 * where "remove all" would mean other devices.
 */
export function closeLayersOnBack(router: UIRouter): void {
  // Before all other hooks: one that stops the navigation may ask a question that has to stay.
  router.transitionService.onBefore(
    {},
    (transition) => {
      if (transition.options().source === 'url' && !transition.dynamic()) openLayers.closeAll();
    },
    { priority: 1000 },
  );
}
