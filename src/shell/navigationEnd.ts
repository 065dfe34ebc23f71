import { RejectType, type UIRouter } from '@uirouter/core';
import { inject } from '@/platform/injector';
import { getRootState } from './homeState';
import { accessOf } from './router';

/**
 * When a screen can't be opened, people stay on the one before, and the address names that one again.
 * Right after the start or the sign-in there is none before: they are led home, or to the sign-in.
 */
export function followNavigationEnds(router: UIRouter): void {
  const { globals, stateService, transitionService, urlRouter } = router;
  transitionService.onSuccess({}, (transition) => {
    if (!transition.dynamic()) endLoader();
  });
  transitionService.onError({}, (transition) => {
    const isOvertaken = globals.lastStartedTransitionId > transition.$id;
    if (isOvertaken || transition.error().type !== RejectType.ERROR) return;
    endLoader();
    const user = inject('userService').getUser();
    const { name } = globals.current;
    if (name && !(user.isLogged() && accessOf(name)?.isPublic)) {
      urlRouter.update();
      return;
    }
    const home = user.isLogged() ? getRootState(user) : 'welcome';
    stateService.go(home === transition.to().name ? 'welcome' : home);
  });
}

/** A toast that tells how something went stays. */
function endLoader(): void {
  const { loader, hideLoader } = inject('globalLoaderService');
  if (loader.display) hideLoader();
}
