/*
 * Has the user confirm that a support team is let into a site or shut out of it, and resolves to
 * true only on a plain yes. The switch of a team and shareWithTarvex both use it.
 */
import { tellDemo } from '@/components/tellDemo';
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
  // A demo is told why nothing happens and then counts as a no, so the caller sends no request.
  if (inject('utilsService').isDemo()) {
    await tellDemo(translate('COLLABORATION.SUPPORT_TEAMS.DEMO_MODE.SUBTITLE'));
    return false;
  }
  const names = {
    team_name: shortName(name),
    agent_name: inject('agentService').getAgent(siteId)?.display_name,
  };
  const answer = await inject('tvxPopup').confirm(
    isOn
      ? {
          cssClass: 'tvx-support-team-popup',
          popupImg: logo ?? undefined,
          title: translate('COLLABORATION.SUPPORT_TEAMS.INVITE_TITLE', names),
          subTitle: name === 'Tarvex' && translate('COLLABORATION.INVITATION_SUBTITLE'),
          okText: translate('COLLABORATION.SUPPORT_TEAMS.SHARE_AGENT_WITH', names),
        }
      : {
          cssClass: 'tvx-support-team-popup tvx-revoke-support-popup',
          title: translate('COLLABORATION.SUPPORT_TEAMS.REVOKE_TITLE', names),
          subTitle: translate('COLLABORATION.SUPPORT_TEAMS.REVOKE_SUBTITLE'),
          okText: translate('COLLABORATION.SUPPORT_TEAMS.REVOKE_AGENT_TO', names),
        },
  );
  // A popup that ends with any other value than true, even a truthy one, is a no.
  return answer === true;
}
