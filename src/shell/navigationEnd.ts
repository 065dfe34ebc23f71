import { RejectType, type UIRouter } from '@uirouter/core';
import { inject } from '@/platform/injector';
import { getRootState } from './homeState';
import { accessOf } from './router';

/**
 * A screen that can't be opened leaves a person where they were, with that screen's address. Who has
 * only just arrived, or signed in, was nowhere yet: they are led home, or to the sign-in.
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
