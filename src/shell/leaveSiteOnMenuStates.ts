import type { UIRouter } from '@uirouter/core';
import { injectOptional } from '@/platform/injector';
import { isSideMenuState } from './homeState';
import { nameOf } from './router';

/** The open site ends when a person goes back to the screens about all sites. */
export function leaveSiteOnMenuStates(router: UIRouter): void {
  router.transitionService.onSuccess({}, (transition) => {
    if (transition.dynamic() || !isSideMenuState(nameOf(transition).to)) return;
    injectOptional('agentService')?.cleanCurrentAgent();
    injectOptional('deviceService')?.clearData();
  });
}
