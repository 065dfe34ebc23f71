import { inject } from '@/platform/injector';
import type { SupportTeam } from '@/requests/account/accountHandlers';
import { translate } from '../sharing.texts';
import { shortName } from '../shortName';

/** A support team may do on the site what its owner may. */
export async function isSureAboutTeam(
  siteId: number,
  { name, logo }: SupportTeam,
  isOn: boolean,
): Promise<boolean> {
  const { alert, confirm } = inject('tvxPopup');
  if (inject('utilsService').isDemo()) {
    await alert({
      popupId: 'tvx-demo-alert-popup',
      type: 'positive',
      iconClass: 'terminal',
      title: translate('COLLABORATION.SUPPORT_TEAMS.DEMO_MODE.TITLE'),
      subTitle: translate('COLLABORATION.SUPPORT_TEAMS.DEMO_MODE.SUBTITLE'),
    });
    return false;
  }
  const names = {
    team_name: shortName(name),
    agent_name: inject('agentService').getAgent(siteId)?.display_name,
  };
  const answer = await confirm(
    isOn
      ? {
          popupImg: logo ?? undefined,
          title: translate('COLLABORATION.SUPPORT_TEAMS.INVITE_TITLE', names),
          subTitle: name === 'Tarvex' && translate('COLLABORATION.INVITATION_SUBTITLE'),
          okText: translate('COLLABORATION.SUPPORT_TEAMS.SHARE_AGENT_WITH', names),
        }
      : {
          title: translate('COLLABORATION.SUPPORT_TEAMS.REVOKE_TITLE', names),
          subTitle: translate('COLLABORATION.SUPPORT_TEAMS.REVOKE_SUBTITLE'),
          okText: translate('COLLABORATION.SUPPORT_TEAMS.REVOKE_AGENT_TO', names),
        },
  );
  return answer === true;
}
