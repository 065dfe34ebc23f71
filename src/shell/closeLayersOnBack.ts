import type { UIRouter } from '@uirouter/core';
import { openLayers } from '@/kit/layers/openLayer';
import { giveLayersAStep } from './layerStep';

/**
 * The browser's back button closes the topmost layer alone. Another address closes all on its page: an open
 * question must not be answered over the next screen, where "remove all" would mean other devices.
 */
export function closeLayersOnBack({ globals, stateService, transitionService }: UIRouter): void {
  giveLayersAStep(
    () => stateService.href(globals.current, globals.params) ?? globalThis.location.hash,
  );
  // Before all other hooks: one that stops the navigation may ask a question that has to stay.
  transitionService.onBefore(
    {},
    (transition) => {
      if (transition.options().source === 'url' && !transition.dynamic()) openLayers.closeOnPage();
    },
    { priority: 1000 },
  );
}
