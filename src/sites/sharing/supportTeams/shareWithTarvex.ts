/*
 * Invites the team named exactly "Tarvex" to a site, with the same question and the same renewal
 * as its switch in the list of teams.
 */
import '../sharing.texts';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import type { SupportTeam } from '@/requests/account/accountHandlers';
import type { AccessRecord } from '../accessHandlers';
import { accessOfTeam } from '../guests/guestStates';
import { siteAccesses } from '../sharingQuestions';
import { isSureAboutTeam } from './isSureAboutTeam';

/** As the switch of our own support does, unless it was let in already. */
export async function shareWithTarvex(
  siteId: number,
  teams: SupportTeam[] = [],
  guests: AccessRecord[] = [],
): Promise<void> {
  const team = teams.find(({ name }) => name === 'Tarvex');
  // With no teams, as by default, it ends here, before anything is asked or sent.
  if (!team || accessOfTeam(team, guests)) return;
  // The write must wait for this answer.
  if (!(await isSureAboutTeam(siteId, team, true))) return;
  await write(() => inject('collaborationService').inviteGuest(team.user.name, siteId), {
    failed: 'SHARING.NOT_CHANGED',
    renews: [siteAccesses],
  });
}
