import { inject } from '@/platform/injector';
import { translate } from '../kit.texts';

/**
 * For whoever closes a form: what it has sent can't be called back, so people are told that it goes on. A
 * refusal that comes later is told by the write.
 */
export function tellGoesOn(form: Element | null): void {
  if (!form?.querySelector('[type="submit"][aria-busy="true"]')) return;
  inject('messageBannerListService').pushMessage({
    title: translate('KIT.GOES_ON'),
    message: translate('KIT.GOES_ON_HINT'),
    timeout: 8000,
  });
}
