import type { Transition, UIRouter } from '@uirouter/core';
import { inject } from '@/platform/injector';
import { standsOnLayerStep } from './layerStep';

/**
 * A site takes a moment to open. Its address stands from the start, so that the back button leads to the
 * screen that is still to be seen; with that, the opening and its reads end.
 */
export function giveUpSiteOnBack(router: UIRouter): void {
  const { globals, stateService, transitionService, urlService } = router;

  /** Tells whether that has added to the browser's history. */
  const showAddress = (transition: Transition): boolean => {
    const { source, location } = transition.options();
    if (source === 'url' || !location) return false;
    const address = stateService.href(transition.to(), transition.params()).slice(1);
    urlService.url(address, location === 'replace');
    return location !== 'replace';
  };

  transitionService.onStart({ entering: 'app.agent' }, (transition) => {
    let isAdded = showAddress(transition);
    const stopFollowing = urlService.onChange(() => {
      isAdded = false;
      transition.abort();
      inject('agentService').cleanCurrentAgent();
      const { current, params } = globals;
      // The site that is still to be seen was left for the other one.
      if (globals.transition === transition && current.name?.startsWith('app.agent')) {
        stateService.go(current.name, params, { reload: 'app.agent' });
      }
    });
    const end = () => void stopFollowing();
    transition.promise.then(end, () => {
      end();
      // The screen that stays has got its address back, and would stand in the history twice. That does no
      // harm below a question that tells what has failed: this must stay.
      if (!isAdded || standsOnLayerStep()) return;
      if (globals.lastStartedTransitionId === transition.$id) history.back();
    });
  });
}
