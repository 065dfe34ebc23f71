import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

/** Where services are booked; the demo has no account there. */
export function openPortalServices(): void {
  if (isDemo()) {
    void inject('tvxPopup').alert({
      title: 'Demo Mode',
      subTitle:
        'In a real scenario, this link redirects you to the Services page on the Tarvex portal.',
      iconClass: 'terminal',
      type: 'positive',
      popupId: 'tvx-demo-alert-popup',
    });
    return;
  }
  track('SIDEMENU_EXTERNAL_FIRST - SERVICES');
  inject('utilsService').openPortalSSO('SERVICES');
}
