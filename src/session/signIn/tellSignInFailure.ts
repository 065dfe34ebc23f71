import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import type { Explanation } from './signInFailure';

/** For failures that no form on the screen can show. */
export function tellSignInFailure({ title, message }: Required<Explanation>): void {
  const { alert, popups } = inject('tvxPopup');
  // Everybody who waited for the same sign-in tells of its failure.
  if (popups.signInFailure) return;
  alert({
    popupId: 'signInFailure',
    type: 'negative',
    iconClass: 'notice2',
    title: translate(title),
    subTitle: translate(message),
  });
}
