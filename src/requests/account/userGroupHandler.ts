/*
 * Manages the device groups of the acting user and the pictures that belong to groups. The group
 * handler leaves `user_id` to the defaults, whereas the picture handler takes it from its caller.
 * Creating a group combines the answer's body with the id found in its headers.
 */
import { actingUser } from '@/api/actingUser';
import { answeredRecord, createdName } from '@/api/created';
import { tvxResource } from '@/api/tvxResource';

/** A group of devices: a person, the family, or what is left. */
export interface UserGroupRecord {
  id?: number | string;
  name: string;
  type: 'FAMILY' | 'OTHER' | 'ARCHIVE' | 'PERSON';
  picture?: string | null;
}

/**
 * `groupId` comes after the spread, so the id from the headers wins over a field of that name in
 * the body. It stays text: as a number, an id such as "0e17" would turn into 0.
 */
const readGroupId = (body: string, headers: Headers) => ({
  ...answeredRecord(body),
  groupId: createdName(headers),
});

const groups = tvxResource('user/:user_id/group', {
  defaults: actingUser,
  actions: { create: { method: 'POST', transform: readGroupId } },
});
const group = tvxResource('user/:user_id/group/:group_id', { defaults: actingUser });
/**
 * Has no default user, so the caller must pass `user_id`. The answer is a bare string, which
 * `transform` wraps as `{ data }`.
 */
const picture = tvxResource('user/:user_id/group/:group_id/picture', {
  actions: { get: { transform: (data: string) => ({ data }) } },
});

export const userGroupHandler = {
  getGroups: (lifetime?: AbortSignal) =>
    groups.get<Record<string, UserGroupRecord>>({}, undefined, lifetime),
  createGroup: (name: string) => groups.create<{ groupId?: string }>({}, { name }),
  // Only the fields in `changes` are sent, so a rename is just `{ name: 'b' }`.
  updateGroup: (group_id: string, changes: Partial<UserGroupRecord>) =>
    group.put({ group_id }, changes),
  deleteGroup: (group_id: string) => group.delete({ group_id }),
};

/** The pictures of people: JPEG, written as base64. Who acts for a partner on a site changes the partner's. */
export const groupPictureHandler = {
  getPicture: (user_id: number | undefined, group_id: string) =>
    picture.get<{ data: string }>({ user_id, group_id }),
  // The blob holds the text of `dataUrl` itself, labelled as JPEG; nothing is decoded here, unlike
  // with the company logo.
  setPicture: (user_id: number | undefined, group_id: string, dataUrl: string) =>
    picture.put({ user_id, group_id }, new Blob([dataUrl], { type: 'image/jpeg' })),
};
