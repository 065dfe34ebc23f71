import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import type { Explanation } from './signInFailure';

/** For failures that no form on the screen can show. */
export function tellSignInFailure({ title, message }: Required<Explanation>): void {
  inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    title: translate(title),
    subTitle: translate(message),
  });
}
