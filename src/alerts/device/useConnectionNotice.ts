/*
 * Shows a popup when a router transition fails, for as long as the component that uses the hook is
 * mounted. `onError` returns its own deregistration function, which the effect hands back as its
 * cleanup.
 */
import { RejectType } from '@uirouter/core';
import { useRouter } from '@uirouter/react';
import { useEffect } from 'react';
import { inject } from '@/platform/injector';
import { translate } from './deviceAlerts.texts';

/** Tells why people are still here after they wanted to go elsewhere. */
export function useConnectionNotice(): void {
  const { transitionService } = useRouter();
  useEffect(
    () =>
      transitionService.onError({}, (transition) => {
        // Transitions that were superseded or aborted end up here too, and those are no connection
        // errors.
        if (transition.error().type !== RejectType.ERROR) return;
        void inject('tvxPopup').alert({
          type: 'negative',
          title: translate('ALERTS.CONNECTION_ERROR'),
        });
      }) as () => void,
    [transitionService],
  );
}
