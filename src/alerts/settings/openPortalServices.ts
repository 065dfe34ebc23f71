import { tellDemo } from '@/components/tellDemo';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';

/** Where services are booked; the demo has no account there. */
export function openPortalServices(): void {
  if (isDemo()) {
    void tellDemo(
      'In a real scenario, this link redirects you to the Services page on the Tarvex portal.',
    );
    return;
  }
  track('SIDEMENU_EXTERNAL_FIRST - SERVICES');
  inject('utilsService').openPortalSSO('SERVICES');
}
