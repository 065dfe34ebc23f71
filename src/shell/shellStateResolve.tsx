import { logFailure } from '@/api/failure';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { latestLifetime, runEvery, sessionLifetime } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import { fetchAgents, refreshSites } from '@/sites/siteLoading';
import { translate } from './shell.texts';

/** Reminds people whose account they are looking at. */
function greet(): void {
  const user = inject('userService').getUser();
  if (isDemo()) {
    inject('tvxPopup').alert({
      title: translate('SHELL.DEMO'),
      type: 'positive',
      subTitle: translate('SHELL.DEMO_HINT'),
      popupId: 'tvx-demo-alert-popup',
      cssClass: 'tvx-demo-alert-popup',
      okType: 'tvx-neutral',
    });
  }
  if (user.getImpersonator()) {
    inject('tvxPopup').alert({
      title: translate('SHELL.ACTING'),
      iconClass: 'team',
      subTitle: (
        <>
          {translate('SHELL.ACTING_AS')}
          <br />
          <b>{user.getUsername()}</b>
          <br />
          {translate('SHELL.ACTING_RIGHTS')}
        </>
      ),
      okType: 'tvx-neutral',
    });
  }
}

/** The stored sign-in is as good as before: it opens again without a password, and leads on. */
async function offerSignInAgain(): Promise<void> {
  const { globals, stateService } = inject('router');
  const visit = globals.transition;
  await inject('userService').suspend();
  const params = {
    stateToGo: visit?.to().name,
    stateToGoParams: visit?.params(),
    loginRetry: true,
  };
  // The address stays, so that a reload still knows where the visit was going.
  stateService.go('welcome', params, { location: false });
}

// Runs again when the first screen fails and another one opens: only the latest polling goes on.
const nextPolling = latestLifetime();

/** Loads the sites before the first screen stands and refreshes them until sign-out. */
export async function shellStateResolve(): Promise<void> {
  const session = sessionLifetime.signal;
  inject('globalLoaderService').showLoader();
  inject('electronEventService').sendEventToElectron('appReady');
  try {
    await fetchAgents();
  } catch (error) {
    // Signing out during the load ends it; then there is nobody to tell.
    if (session.aborted || !inject('userService').getUser().isLogged()) throw error;
    logFailure('Something unexpected occurred', error);
    inject('globalLoaderService').hideLoader();
    await offerSignInAgain();
    inject('tvxPopup').alert({ subTitle: translate('SHELL.NO_SITES') });
    greet();
    throw error;
  }
  greet();
  const polling = AbortSignal.any([session, nextPolling()]);
  runEvery(settings.CONFIGURATIONS.USER_AGENTS_DYNAMIC_DATA_POLLING, refreshSites, polling);
  // Nobody should wait for the next turn once the network is back.
  addEventListener('online', refreshSites, { signal: polling });
}
