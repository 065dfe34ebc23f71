/*
 * Starts the application in one pass: error recording and platform set-up, then the router with
 * its states and hooks, then the document-wide helpers, and the React tree last. The order
 * matters, because rendering puts the router to use, and by then its states, guard and listeners
 * have to be in place. Services reach the router through the injector, while components get it
 * from `UIRouter` and the state from the store's `Provider`. Optional parts load on the side and
 * do not hold up the first screen.
 */
import { UIRouter, UIView } from '@uirouter/react';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { logFailure } from '@/api/failure';
import { tarvexFrontendHost } from '@/api/host/tarvexFrontendHost';
import { neededScript } from '@/components/neededScript';
import { store } from '@/domain/core/store';
import { keepKeysOfWords } from '@/kit/layers/composedWords';
import { ignoreSecondPresses } from '@/kit/layers/doublePress';
import { Layers } from '@/kit/layers/Layers';
import { inject, registerServices } from '@/platform/injector';
import { followPerson } from '@/platform/live';
import { openLinksOutside } from '@/platform/openLinksOutside';
import { publishPlatform, setupBodyClasses } from '@/platform/platformDetector';
import { rootScope } from '@/platform/rootScope';
import { setServiceLoader } from '@/platform/serviceManifest';
import { settings } from '@/platform/settings';
import { withstandTranslation } from '@/platform/withstandTranslation';
import { openTabsAsSameUser } from '@/session/actingAs';
import { followOtherTabs } from '@/session/followOtherTabs';
import { utmService } from '@/session/utmService';
import { canOpen } from './canOpen';
import { closeLayersOnBack } from './closeLayersOnBack';
import { endVisitOnReturn } from './endVisitOnReturn';
import { recordUncaughtErrors } from './exceptionHandler';
import { fetchFirstListAhead } from './fetchFirstList';
import { giveUpSiteOnBack } from './giveUpSiteOnBack';
import { trackLandings } from './landingEvents';
import { leadToSignIn } from './leadToSignIn';
import { leaveSiteOnMenuStates } from './leaveSiteOnMenuStates';
import { trackLinkOrigin } from './linkOrigin';
import { followNavigationEnds } from './navigationEnd';
import { prepareNativeShell } from './prepareNativeShell';
import { installRouteGuard } from './routeGuard';
import { createRouter } from './router';
import { SignedInName } from './SignedInName';
import { SoftwareUpdate } from './SoftwareUpdate';
import { startAgainOnReturn } from './startAgainOnReturn';
import { routerStates } from './states';
import { TopSafeArea } from './TopSafeArea';
import { loadTagManager } from './tagManager';

/** Puts the application into an element of the page and opens the screen that the address names. */
export function startApplication(container: HTMLElement): () => void {
  // Comes first, so that errors thrown by the steps below are recorded as well.
  recordUncaughtErrors();
  const { ERROR_REPORTING_ENABLED, ERROR_REPORTING_ENDPOINT, ERROR_REPORTING_ENV } = settings;
  // Reporting needs all three settings. Its script is not awaited, and if it fails to load or
  // start, that is logged and the application goes on.
  if (ERROR_REPORTING_ENABLED === true && ERROR_REPORTING_ENDPOINT && ERROR_REPORTING_ENV) {
    import('./errorReporting')
      .then(({ startErrorReporting }) => startErrorReporting())
      .catch((error) => logFailure('Errors are not reported', error));
  }
  tarvexFrontendHost.bootstrap();
  publishPlatform();
  setupBodyClasses();
  // It listens from now on: the desktop shell tells its news once.
  inject('softwareUpdate');
  // A collector that is being set up has a visit of its own.
  if (!inject('agentIFrameService').isInNewAgentActivation()) utmService.init();
  const router = createRouter();
  // Both entries are functions, and `router` hands out the one instance made above, so services
  // and components share the same router.
  registerServices({ router: () => router, canOpen: () => canOpen });
  // The list of services is a script of its own, imported when the loader is called and not during
  // the start.
  setServiceLoader(() => neededScript(() => import('./listServices')));

  for (const state of routerStates()) router.stateRegistry.register(state);
  // An address that matches no registered state leads to the overview.
  router.urlService.rules.otherwise({ state: 'app.overview' });
  // The guard and the hooks below are attached before the tree is rendered, so that they also see
  // the first transition.
  installRouteGuard(router);
  closeLayersOnBack(router);
  fetchFirstListAhead(router);
  giveUpSiteOnBack(router);
  endVisitOnReturn(router);
  leaveSiteOnMenuStates(router);
  trackLandings(router);
  trackLinkOrigin(router.urlService.search());
  loadTagManager();
  // Not awaited: the screen is rendered without waiting for the native shell.
  void prepareNativeShell();
  followNavigationEnds(router);
  followOtherTabs();
  startAgainOnReturn(router);
  // Listens before the first render, so a session that is refused while the first screen loads
  // also leads to the sign-in. The event's argument is passed along.
  rootScope.$on('UserLoggedOutEvent', (refusal) => {
    leadToSignIn(router, refusal);
  });

  // These six get the whole document, not the container, so they are not limited to what is
  // rendered inside it.
  followPerson(document);
  openLinksOutside(document);
  openTabsAsSameUser(document);
  keepKeysOfWords(document);
  ignoreSecondPresses(document);
  withstandTranslation(document);

  // What stands beside `UIView` stays mounted while screens change. In development `StrictMode`
  // runs effects twice, so effects below it must clean up after themselves.
  const root = createRoot(container);
  root.render(
    <StrictMode>
      <Provider store={store}>
        <UIRouter router={router}>
          <SignedInName />
          <TopSafeArea />
          <UIView />
          <Layers />
          <SoftwareUpdate />
        </UIRouter>
      </Provider>
    </StrictMode>,
  );
  // The tree goes before the router, since its components may still use the router while they
  // unmount.
  return () => {
    root.unmount();
    router.dispose();
  };
}
