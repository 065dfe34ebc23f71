import { UIRouter, UIView } from '@uirouter/react';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { HttpClientService } from '@/api/host/httpClientService';
import { Layers } from '@/kit/layers/Layers';
import { inject, registerServices } from '@/platform/injector';
import { changed } from '@/platform/live';
import { publishPlatform, setupBodyClasses } from '@/platform/platformDetector';
import { rootScope } from '@/platform/rootScope';
import { setServiceLoader } from '@/platform/serviceManifest';
import { store } from '@/store/store';
import { leaveSiteOnMenuStates } from './leaveSiteOnMenuStates';
import { installRouteGuard } from './routeGuard';
import { accessOf, createRouter } from './router';
import { routerStates } from './states';

/** Puts the application into an element of the page and opens the screen that the address names. */
export function startApplication(container: HTMLElement): () => void {
  publishPlatform();
  setupBodyClasses();
  const router = createRouter();
  registerServices({ router: () => router });
  setServiceLoader(() => import('./allServices'));

  for (const state of routerStates()) router.stateRegistry.register(state);
  router.urlService.rules.otherwise({ state: 'app.overview' });
  installRouteGuard(router);
  leaveSiteOnMenuStates(router);
  router.transitionService.onSuccess({}, () => {
    inject('globalLoaderService').hideLoader();
  });
  rootScope.$on('UserLoggedOutEvent', () => {
    HttpClientService.unregister();
    if (!accessOf(router.globals.current.name ?? '')?.isPublic) router.stateService.go('welcome');
  });

  // What a person does may change live objects, whoever handles the event.
  for (const event of ['click', 'input', 'change', 'submit', 'keydown']) {
    document.addEventListener(event, changed);
  }

  const root = createRoot(container);
  root.render(
    <StrictMode>
      <Provider store={store}>
        <UIRouter router={router}>
          <UIView />
          <Layers />
        </UIRouter>
      </Provider>
    </StrictMode>,
  );
  return () => {
    root.unmount();
    router.dispose();
  };
}
