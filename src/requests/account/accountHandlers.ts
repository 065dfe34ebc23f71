/*
 * Binds addresses below `user/:user_id` to small handlers, so that callers name neither address
 * nor user. The resources at the top fill in the user by default, and the handlers add parameters
 * and the type of the answer.
 */
import { actingUser, ownUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';
import type { Membership, RoleCandidate } from './userRecord';

const ofUser = { defaults: actingUser };
const business = tvxResource('user/:user_id/bi/info', ofUser);
const marketplace = tvxResource('user/:user_id/marketplace', ofUser);
const membership = tvxResource('user/:user_id/membership', ofUser);
const candidates = tvxResource('user/:user_id/role/:role/candidate', ofUser);
const supportTeams = tvxResource('user/:user_id/support-team', ofUser);
/**
 * Visits are booked on `ownUser`, whereas the other resources here go by `actingUser`.
 */
const visits = tvxResource('user/:user_id/tracking/visit', {
  defaults: ownUser,
  actions: { put: { method: 'PUT', timeout: 15_000 } },
});
const reports = tvxResource('user/:user_id/report/:type*', ofUser);

export const userBIInfoHandler = { getUserBIInfo: () => business.get<object>() };
export const userMarketplaceHandler = { get: () => marketplace.get<object>() };
export const userMembershipHandler = { getMembership: () => membership.get<Membership>() };

export const userRoleHandler = {
  getUserRoleCandidates: ({ role }: { role: string }) =>
    candidates.query<RoleCandidate[]>({ role }),
};

/** People of the service, or of another company, who help on a site once its owner lets them in. */
export interface SupportTeam {
  name: string;
  /** Where their picture is. */
  logo?: string | null;
  user: { name: string };
}

export const supportTeamHandler = {
  getSupportTeams: (lifetime?: AbortSignal) =>
    supportTeams.query<SupportTeam[]>({}, undefined, lifetime),
};

export const userTrackingVisitHandler = {
  trackVisit: (target: string) => visits.put({}, { target }),
};

export const userReportsHandler = {
  /** Both days belong to the report, by the calendar of this device. */
  getReport: (type: string, range?: { min: Date; max: Date }) =>
    reports.query<object[]>({
      type,
      ...(range && { 'start-date': dayText(range.min), 'end-date': dayText(range.max) }),
    }),
};

/**
 * Months count from zero, hence the added one. Nothing is padded: 7 March 2025 becomes `2025-3-7`.
 * The local getters keep the day that the device shows, where a conversion to UTC could move it to
 * a neighbouring one.
 */
const dayText = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-');
