import '@/sites/site/site.texts';
import { inject } from '@/platform/injector';
import { type TextKey, translate } from '@/platform/texts';

/** Nobody should wait for a test on a site that is offline: it is told at once, with what can't be done. */
export function siteCanMeasure(refusal: TextKey): boolean {
  if (inject('agentService').getCurrentAgent()?.isOnline()) return true;
  void inject('tvxPopup').alert({
    title: translate('AGENT_OFFLINE'),
    subTitle: translate(refusal),
  });
  return false;
}
