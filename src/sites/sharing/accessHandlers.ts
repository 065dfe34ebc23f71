import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';
import { siteResource } from '@/requests/sites/siteResource';

/** That somebody of another account may work on a site, or has been asked to. */
export interface AccessRecord {
  user: { name: string; type?: string };
  /** "PROPOSED", "GRANTED", "REJECTED", "TERMINATED", "REVOKED" or another word of the service. */
  status: string;
  update_time?: string;
  expiration_time?: string | null;
}

interface Invitation {
  user_name: string;
  status?: string;
  /** Seconds. */
  duration?: number;
}

const ofLicence = { defaults: actingUser };
const accesses = tvxResource('user/:user_id/licence/:licence_id/agent/access', ofLicence);
const access = tvxResource('user/:user_id/licence/:licence_id/agent/access/:user_name', ofLicence);
const accessRight = siteResource('/access_right');

/** Whom the owner lets in: a list that belongs to the licence of the site. */
export const guestHandler = {
  getGuests: (licence_id: number | undefined, lifetime?: AbortSignal) =>
    accesses.query<(AccessRecord | null)[]>({ licence_id }, undefined, lifetime),
  inviteGuest: (licence_id: number | undefined, invitation: Invitation) =>
    accesses.post({ licence_id }, invitation),
  removeGuest: (licence_id: number | undefined, user_name: string) =>
    access.delete({ licence_id, user_name }),
};

/** What a guest does with a site that is offered or shared; another user can be named. */
export const accessRightHandler = {
  accept: (agent_id: number, user_id?: number) =>
    accessRight.put({ agent_id, user_id }, { status: 'GRANTED' }),
  rejectOrLeave: (agent_id: number, user_id?: number) => accessRight.delete({ agent_id, user_id }),
};
