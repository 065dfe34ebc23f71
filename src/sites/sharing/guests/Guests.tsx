/*
 * Lists the invited guests of the open site with the state of their invitation, and lets the user
 * invite or remove them. Two answers feed the card: the accesses of the site and the support
 * teams, which are needed to keep teams out of the list. The same actions can also be started from
 * elsewhere through useSharingOrders. Inviting opens a popup on top of the card, and removing goes
 * through removeGuest, which asks first.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { manageTeam } from '../manageTeam';
import { translate } from '../sharing.texts';
import { siteAccesses, supportTeams } from '../sharingQuestions';
import { shareWithTarvex } from '../supportTeams/shareWithTarvex';
import { useSharingOrders } from '../useSharingOrders';
import { listedGuests } from './guestStates';
import { InviteGuestPopup } from './InviteGuestPopup';
import { removeGuest } from './removeGuest';
import { tellMayNotInvite } from './tellMayNotInvite';

/** People of other accounts who were invited to work on the open site. */
export function Guests() {
  const siteId = useOpenSiteId();
  const [isInviting, setInviting] = useState(false);
  // The same question is renewed by the invitation popup and by removeGuest, which is how their
  // changes reach this list.
  const accesses = useAnswer(siteAccesses(siteId));
  const teams = useAnswer(supportTeams());
  // Without the teams nobody can tell them from the other guests; if they can't be had, all are listed.
  const areTeamsKnown = teams.answer !== undefined || teams.hasFailed;

  function invite() {
    // Asked at the press and not while drawing, so the button stands for everybody and explains
    // itself to those who may not invite.
    if (inject('userService').getUser().canInviteToCollaborate()) setInviting(true);
    else tellMayNotInvite();
  }
  // Uses the answers of the current render; teams.answer is still undefined if the teams could not
  // be had.
  const letSupportIn = () => void shareWithTarvex(siteId, teams.answer, accesses.answer?.guestList);
  // Orders wait until the accesses are loaded and the teams are known or have failed, because
  // letSupportIn would otherwise be called without them.
  useSharingOrders(siteId, areTeamsKnown && !accesses.isLoading, {
    OpenInviteAGuestPopup: invite,
    OpenManageTeamPopup: manageTeam,
    OpenShareWithTarvexPopup: letSupportIn,
  });

  return (
    <TitledCard
      title={translate('SHARING.GUESTS')}
      actions={
        <Button type="option" leftIcon={<SvgIcon iconName="invite" size={1} />} onClick={invite}>
          {translate('SHARING.INVITE')}
        </Button>
      }
    >
      <Loaded reply={{ ...accesses, answer: areTeamsKnown ? accesses.answer : undefined }}>
        {({ guestList }) => {
          // If the teams failed, the empty list filters out nobody, and support teams stand among
          // the guests.
          const guests = listedGuests(guestList, teams.answer ?? []);
          // Tested after filtering: a site whose only record is "REVOKED" has a guestList of one
          // but shows the text for no guests.
          if (guests.length === 0) return <small>{translate('SHARING.NO_GUESTS')}</small>;
          // `look` is what remains of a listed guest without name and word, namely the variant and
          // icon of the badge.
          return (
            <ul>
              {guests.map(({ name, word, ...look }) => (
                <CardRow key={name} name={name}>
                  <Badge {...look}>{word}</Badge>
                  <Button
                    type="navigation"
                    aria-label={translate('SHARING.REMOVE_GUEST', { name })}
                    onClick={() => void removeGuest(siteId, name)}
                  >
                    <SvgIcon iconName="delete" />
                  </Button>
                </CardRow>
              ))}
            </ul>
          );
        }}
      </Loaded>
      {isInviting && <InviteGuestPopup siteId={siteId} onClose={() => setInviting(false)} />}
    </TitledCard>
  );
}
