import type { UIRouter } from '@uirouter/core';
import { openLayers } from '@/kit/layers/openLayer';

/**
 * The browser's back button gets past an open question. It must not be answered over the next screen,
 * where "remove all" would mean other devices.
 */
export function closeLayersOnBack(router: UIRouter): void {
  // Before anything else: whoever refuses the way may have a question of their own.
  router.transitionService.onBefore(
    {},
    (transition) => {
      if (transition.options().source === 'url' && !transition.dynamic()) openLayers.closeAll();
    },
    { priority: 1000 },
  );
}
