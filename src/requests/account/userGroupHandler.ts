import { actingUser } from '@/api/actingUser';
import { createdName } from '@/api/created';
import { tvxResource } from '@/api/tvxResource';

/** A group of devices: a person, the family, or what is left. */
export interface UserGroupRecord {
  id?: number | string;
  name: string;
  type: 'FAMILY' | 'OTHER' | 'ARCHIVE' | 'PERSON';
  picture?: string | null;
}

const readGroupId = (body: string, headers: Headers) => ({
  ...(body ? JSON.parse(body) : {}),
  groupId: createdName(headers),
});

const groups = tvxResource('user/:user_id/group', {
  defaults: actingUser,
  actions: { create: { method: 'POST', transform: readGroupId } },
});
const group = tvxResource('user/:user_id/group/:group_id', { defaults: actingUser });

export const userGroupHandler = {
  getGroups: () => groups.get<Record<string, UserGroupRecord>>(),
  createGroup: (name: string) => groups.create<{ groupId?: string }>({}, { name }),
  updateGroup: (group_id: string, changes: Partial<UserGroupRecord>) =>
    group.put({ group_id }, changes),
  deleteGroup: (group_id: string) => group.delete({ group_id }),
};
