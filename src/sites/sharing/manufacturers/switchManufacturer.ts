import { inject } from '@/platform/injector';
import { shortName } from '../shortName';
import { translate } from './manufacturers.texts';

const THREE_HOURS = 10_800;

/** Asks first. The access ends by itself, or when the owner stops it. */
export async function switchManufacturer(
  siteId: number,
  manufacturer: string,
  userName: string,
  isOn: boolean,
): Promise<void> {
  const { alert, confirm } = inject('tvxPopup');
  if (inject('utilsService').isDemo()) {
    await alert({
      popupId: 'tvx-demo-alert-popup',
      type: 'positive',
      iconClass: 'terminal',
      title: translate('MANUFACTURERS.DEMO_MODE'),
      subTitle: translate('MANUFACTURERS.IN_A_REAL_SCENARIO'),
    });
    return;
  }
  const name = shortName(manufacturer);
  const site = inject('agentService').getAgent(siteId)?.display_name;
  const isSure = await confirm({
    iconClass: 'manufacturer-support',
    title: translate('MANUFACTURERS.SUPPORT'),
    subTitle: translate(isOn ? 'MANUFACTURERS.CONFIRM_SHARING' : 'MANUFACTURERS.CONFIRM_STOP', {
      name,
      site,
    }),
    okText: isOn
      ? translate('MANUFACTURERS.SHARE_WITH', { name })
      : translate('MANUFACTURERS.STOP_SHARING'),
    okType: isOn ? 'tvx-positive' : 'tvx-destructive',
  });
  if (!isSure) return;
  const { inviteGuestWithDuration, removeGuest } = inject('collaborationService');
  if (!isOn) return removeGuest(userName, siteId);
  await inviteGuestWithDuration(userName, 'GRANTED', THREE_HOURS, siteId);
  void alert({
    iconClass: 'manufacturer-support',
    title: translate('MANUFACTURERS.ACCESS_GRANTED'),
    subTitle: translate('MANUFACTURERS.CONTACT_THEM', { name }),
  });
}
