import type { StateRule, Transition, UIRouter } from '@uirouter/core';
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

  /**
   * The site that is still to be seen was left for the other one. The router takes it for open, so it would
   * do nothing on the way back to it, and show another screen of it without its devices.
   */
  function openLeftSite(): void {
    const found = urlService.match(urlService.parts());
    if (found?.rule.type !== 'STATE') return;
    const { state } = found.rule as StateRule;
    if (!state.includes['app.agent'] || found.match.agentId !== globals.params.agentId) return;
    stateService.go(state.name, found.match, { reload: 'app.agent', source: 'url' });
  }

  transitionService.onStart({ entering: 'app.agent' }, (transition) => {
    let isAdded = showAddress(transition);
    const stopFollowing = urlService.onChange(() => {
      isAdded = false;
      transition.abort();
      inject('agentService').cleanCurrentAgent();
      openLeftSite();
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
