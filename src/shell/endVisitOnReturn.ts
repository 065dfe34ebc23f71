import type { UIRouter } from '@uirouter/core';

/**
 * Whoever goes back and at once forward again stays on the screen that the address names: the router by
 * itself would go on to the other one, as nothing leads from a screen to itself.
 */
export function endVisitOnReturn({ transitionService, urlService }: UIRouter): void {
  transitionService.onStart({}, (transition) => {
    if (transition.options().source !== 'url') return;
    const stopFollowing = urlService.onChange(() => transition.abort());
    const end = () => void stopFollowing();
    transition.promise.then(end, end);
  });
}
