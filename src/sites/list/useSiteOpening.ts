import { useTransitionHook } from '@uirouter/react';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

/** Opening a site takes a moment, in which the loader keeps people from opening a second one. */
export function useSiteOpening(): void {
  useTransitionHook('onStart', { to: 'app.agent.**' }, (transition) => {
    const { showLoader, hideLoader } = inject('globalLoaderService');
    showLoader();
    transition.promise.then(hideLoader, hideLoader);

    const isSite = transition.to().name === 'app.agent';
    const { display_offline: isOfflineOnly } = transition.params();
    if (isSite) track('OVERVIEW_GO_DASHBOARD');
    else track(isOfflineOnly ? 'OVERVIEW_IMPORTANT_OFFLINE' : 'OVERVIEW_IMPORTANT_DEVICES');
  });
}
