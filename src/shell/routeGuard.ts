import type { TargetState, Transition, UIRouter } from '@uirouter/core';
import { isFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { settings } from '@/platform/settings';
import { explainEndedSession } from '@/session/signIn/signInFailure';
import { tellSignInFailure } from '@/session/signIn/tellSignInFailure';
import { admitUser } from './admitUser';
import { checkTarget } from './checkTarget';
import { accessOf, nameOf } from './router';
import { readSiteLink } from './siteLink';

/** Holds every navigation until the user is signed in and known to be allowed there. */
export function installRouteGuard(router: UIRouter): void {
  // A link that names a site counts once for each sign-in.
  let isFirstLoad = true;
  rootScope.$on('UserLoggedOutEvent', () => {
    isFirstLoad = true;
  });

  const siteLink = () =>
    isFirstLoad
      ? readSiteLink(router.urlService.search(), (state) => accessOf(state)?.isEntry === true)
      : undefined;

  const guard = async (transition: Transition): Promise<boolean | TargetState> => {
    const { from, to } = nameOf(transition);
    const redirect = (target: { to: string; params: object }, options = {}) =>
      router.stateService.target(target.to, target.params, options);
    const wasSignedIn = inject('userService').getUser().isLogged();
    try {
      await inject('userService').loginWithStoredCredentials();
    } catch (error) {
      tellFailedStart(error);
      const link = siteLink();
      const params = {
        stateToGo: link?.to ?? to,
        stateToGoParams: link?.params ?? transition.params(),
        loginRetry: error !== undefined && !isFailure(error, 401),
      };
      // The address stays, so that a reload still knows where the visit was going.
      return redirect({ to: 'welcome', params }, { location: false });
    }
    const link = siteLink();
    const decision = checkTarget({
      target: to,
      params: transition.params(),
      from,
      user: inject('userService').getUser(),
      siteLink: link,
      accessOf,
    });
    if (decision === link && link) return redirect(link);
    isFirstLoad = false;
    if (decision !== 'allowed') return redirect(decision);
    void admitUser();
    return wasSignedIn || !link ? true : redirect(link);
  };

  if (!settings.ROUTE_CONTROL) return;
  router.transitionService.onBefore(
    { to: (state) => !accessOf(state?.name ?? '')?.isPublic },
    (transition) => (transition.dynamic() ? true : guard(transition)),
  );
}

/** Nothing stored to sign in with is no failure, and an expired session is no news. */
function tellFailedStart(error: unknown): void {
  if (error === undefined) return;
  const { disable_keep_logged_in } = inject('userService').getUser().features;
  if (isFailure(error, 401) && !disable_keep_logged_in) return;
  tellSignInFailure(explainEndedSession(error));
}
