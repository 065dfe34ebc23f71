/*
 * Draws one switch for each support team on offer, on while that team has access to the open site.
 * The offered teams come from their own question and the guest list is handed down by
 * AccessSwitches, so each row joins the two. The switch is given a question to ask, a request that
 * invites or removes the team, and siteAccesses as the answer to renew.
 */
import { useAnswer } from '@/api/useAnswer';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { AccessSwitches } from '../AccessSwitches';
import { accessOfTeam } from '../guests/guestStates';
import { translate } from '../sharing.texts';
import { siteAccesses, supportTeams } from '../sharingQuestions';
import { isSureAboutTeam } from './isSureAboutTeam';

/** Teams that help on the open site once its owner lets them in. */
export function SupportTeams() {
  const siteId = useOpenSiteId();
  const { inviteGuest, removeGuest } = inject('collaborationService');
  return (
    <TitledCard title={translate('SHARING.SUPPORT_TEAMS')}>
      <AccessSwitches
        siteId={siteId}
        offered={useAnswer(supportTeams())}
        none={translate('SHARING.NO_SUPPORT_TEAMS')}
      >
        {(team, { guestList }) => {
          // Undefined turns the switch off and the hint to "not shared"; otherwise the access
          // itself is the hint.
          const access = accessOfTeam(team, guestList);
          return (
            <SwitchField
              key={team.user.name}
              label={team.name}
              hint={access ?? translate('SHARING.NOT_SHARED')}
              value={access !== undefined}
              asks={(isOn) => isSureAboutTeam(siteId, team, isOn)}
              onChange={(isOn) => (isOn ? inviteGuest : removeGuest)(team.user.name, siteId)}
              failed="SHARING.NOT_CHANGED"
              renews={[siteAccesses]}
            />
          );
        }}
      </AccessSwitches>
    </TitledCard>
  );
}
