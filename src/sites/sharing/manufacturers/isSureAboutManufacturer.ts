/*
 * Asks the user before the access of a manufacturer is switched, and resolves to whether to go on.
 * In demo mode an explanation takes the place of the question and the answer is no, so nothing
 * gets changed.
 */
import { tellDemo } from '@/components/tellDemo';
import { inject } from '@/platform/injector';
import { shortName } from '../shortName';
import { translate } from './manufacturers.texts';

/** The support of a maker may do on the site what its owner may. */
export async function isSureAboutManufacturer(
  siteId: number,
  manufacturer: string,
  isOn: boolean,
): Promise<boolean> {
  if (inject('utilsService').isDemo()) {
    await tellDemo(translate('MANUFACTURERS.IN_A_REAL_SCENARIO'));
    return false;
  }
  const names = {
    name: shortName(manufacturer),
    site: inject('agentService').getAgent(siteId)?.display_name,
  };
  const answer = await inject('tvxPopup').confirm({
    cssClass: 'tvx-manufacturer-popup',
    iconClass: 'manufacturer-support',
    title: translate('MANUFACTURERS.SUPPORT'),
    ...(isOn
      ? {
          subTitle: translate('MANUFACTURERS.CONFIRM_SHARING', names),
          okText: translate('MANUFACTURERS.SHARE_WITH', names),
        }
      : {
          subTitle: translate('MANUFACTURERS.CONFIRM_STOP', names),
          okText: translate('MANUFACTURERS.STOP_SHARING'),
          okType: 'tvx-destructive',
        }),
  });
  // Anything but an exact true is a no, so a popup closed in some other way can't grant or stop an
  // access.
  return answer === true;
}
