import type { BadgeProps } from '@/kit/Badge';
import type { SupportTeam } from '@/requests/account/accountHandlers';
import type { AccessRecord } from '../accessHandlers';

type GuestState = Pick<BadgeProps, 'variant' | 'iconName'> & { word: string };

/** What became of an invitation, in the order in which guests are listed. Others are not listed. */
const guestStates: Partial<Record<string, GuestState>> = {
  PROPOSED: { word: 'Pending', variant: 'neutral', iconName: 'idle' },
  GRANTED: { word: 'Accepted', variant: 'success', iconName: 'online' },
  TERMINATED: { word: 'Left', variant: 'neutral', iconName: 'idle' },
  REJECTED: { word: 'Rejected', variant: 'negative', iconName: 'offline' },
};
const order = Object.keys(guestStates);

interface ListedGuest extends GuestState {
  name: string;
}

const isOfTeam = ({ user }: AccessRecord, team: SupportTeam) => user.name === team.user.name;

/** Support teams have a list of their own. */
export const listedGuests = (guests: AccessRecord[], teams: SupportTeam[]): ListedGuest[] =>
  guests
    .filter((guest) => !teams.some((team) => isOfTeam(guest, team)))
    .toSorted((a, b) => order.indexOf(a.status) - order.indexOf(b.status))
    .flatMap(({ status, user }) => {
      const state = guestStates[status];
      return state ? { name: user.name, ...state } : [];
    });

/** "Pending" or "Accepted" while a support team is let in. */
export const accessOfTeam = (team: SupportTeam, guests: AccessRecord[]): string | undefined => {
  const invitation = guests.find(
    (guest) => isOfTeam(guest, team) && ['PROPOSED', 'GRANTED'].includes(guest.status),
  );
  return invitation && guestStates[invitation.status]?.word;
};
