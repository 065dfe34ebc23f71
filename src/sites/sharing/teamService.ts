/*
 * Reads and changes the members of a team and the sites they are assigned to. Two reads fill the
 * shared data: getTeamMembers the people, getAssociatedAgents their sites. minionsOf joins them by
 * member id without a request, so both reads have to come first. The calls that add, remove,
 * assign or revoke leave data as it was until it is read again.
 */
import { actingUser } from '@/api/actingUser';
import { create } from '@/api/created';
import { tvxResource } from '@/api/tvxResource';
import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import type { UserRecord } from '@/requests/account/userRecord';

/**
 * Types the injected service after its factory, so a method added there is known to callers at
 * once.
 */
declare module '@/platform/injector' {
  interface Services {
    teamService: ReturnType<typeof createTeamService>;
  }
}

interface NewMember {
  email: string;
  password: string;
  auth_type?: string;
  name: string;
  phone: string;
  type: 'DEPUTY' | 'MINION';
}

/** On which sites a member may work; some answers name them by id alone. */
interface UserAccess {
  id: number;
  agent: (number | string | { id: number })[];
}

/**
 * No call below passes user_id, so these defaults have to supply it for each path.
 */
const ofTeam = { defaults: actingUser };
const members = tvxResource('user/:user_id/team-member', { ...ofTeam, actions: { create } });
const member = tvxResource('user/:user_id/team-member/:member_id', ofTeam);
const permission = tvxResource('user/:user_id/team-member/:member_id/permission/:feature', ofTeam);
const accesses = tvxResource('user/:user_id/team-member/user-access', {
  ...ofTeam,
  actions: { query: { isList: true, kinds: { agent: 'list' } } },
});
const access = tvxResource(
  'user/:user_id/team-member/user-access/:member_id/agent/:site_id',
  ofTeam,
);

/** The people of a business account, and on which of its sites they may work. */
export function createTeamService() {
  const data = { deputies: [] as User[], minions: [] as User[], user_access: [] as UserAccess[] };
  return {
    data,

    async getTeamMembers(lifetime?: AbortSignal): Promise<UserRecord[]> {
      const records = await members.query<UserRecord[]>({}, undefined, lifetime);
      // An empty record or one of another type lands in neither list, though it stays in the
      // returned records.
      const ofType = (wanted: string) =>
        records.filter((record) => record?.type === wanted).map(inject('userFactory').createUser);
      // Set only after the answer is in: a read that rejects leaves the former lists standing.
      data.deputies = ofType('DEPUTY');
      data.minions = ofType('MINION');
      return records;
    },
    // The lower-cased email is sent as the name, while the person's own name goes into the
    // details. An empty auth_type is sent as undefined.
    addTeamMember: ({ email, password, auth_type, name, phone, type }: NewMember) =>
      members.create<{ id: number }>(
        {},
        {
          name: email.toLowerCase(),
          password,
          required_authentication_type: auth_type || undefined,
          details: { display_name: name, phone },
          type,
        },
      ),
    removeTeamMember: ({ id }: { id: number }) => member.delete({ member_id: id }),
    assignPermission: ({ id }: { id: number }, feature: string) =>
      permission.post({ member_id: id, feature }, {}),
    revokePermission: ({ id }: { id: number }, feature: string) =>
      permission.delete({ member_id: id, feature }),

    async getAssociatedAgents(lifetime?: AbortSignal): Promise<void> {
      data.user_access = await accesses.query<UserAccess[]>({}, undefined, lifetime);
    },
    assignAgent: (member_id: number, site_id: number) => access.post({ member_id, site_id }, {}),
    revokeAgent: (member_id: number, site_id: number) => access.delete({ member_id, site_id }),

    /** Who of the team may work on a site only because it was assigned to them. */
    minionsOf(siteId: number): User[] {
      // A member without an entry has no sites, so nobody is found until getAssociatedAgents has
      // answered.
      const sitesOf = (id: number | undefined) =>
        data.user_access.find((one) => one?.id === id)?.agent ?? [];
      // The ids 107, "107" and { id: 107 } all match site 107, because each is reduced to a number
      // before it is compared.
      return data.minions.filter(({ id }) =>
        sitesOf(id).some((site) => Number(typeof site === 'object' ? site.id : site) === siteId),
      );
    },
  };
}
