/*
 * Shows a card with the names of those from the user's own side who look after the open site. The
 * question first waits for both team lists, then builds the names from what teamService and
 * userService know. The card shows their number and joins them with commas, or says that there are
 * none.
 */
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { manageTeam } from './manageTeam';
import { translate } from './sharing.texts';

/** By name: whom a deputy acts for, and the members of the team who were given the site. */
const siteTeam = question('siteTeam', async (lifetime, siteId: number) => {
  const team = inject('teamService');
  // minionsOf is handed no lists, so both reads must have ended before it is asked.
  await Promise.all([team.getTeamMembers(lifetime), team.getAssociatedAgents(lifetime)]);
  const user = inject('userService').getUser();
  const partner = user.isDeputy() ? user.partnerUser?.name : undefined;
  // An empty display name falls back to the account name too, which ?? would not do.
  const members = team.minionsOf(siteId).map(({ name, details }) => details?.display_name || name);
  // The partner stands first; for a user who is no deputy it is undefined and drops out here.
  return [partner, ...members].filter((name) => name !== undefined);
});

export function TeamMembers() {
  const siteId = useOpenSiteId();
  const team = useAnswer(siteTeam(siteId));
  return (
    <TitledCard
      title={translate('SHARING.TEAM_MEMBERS')}
      count={team.answer?.length || undefined}
      actions={
        <Button type="navigation" variant="positive" onClick={manageTeam}>
          {translate('SHARING.MANAGE')}
        </Button>
      }
    >
      <Loaded reply={team}>
        {(names) => <small>{names.join(', ') || translate('SHARING.NO_TEAM_MEMBERS')}</small>}
      </Loaded>
    </TitledCard>
  );
}
