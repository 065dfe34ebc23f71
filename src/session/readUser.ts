import { soundFields } from '@/api/soundFields';
import type { User } from '@/domain/people/User';
import { userFactory } from '@/domain/people/userFactory';
import { userHandler } from '@/requests/account/userHandlers';
import type { UserRecord } from '@/requests/account/userRecord';

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/** The frame around every screen shows these names: what is none must not take the screens along. */
const withSoundNames = ({ details, ...record }: UserRecord): UserRecord => ({
  ...soundFields(record, { id: 'id', partner_id: 'id' }),
  name: asText(record.name),
  details: { ...details, display_name: asText(details?.display_name) },
});

/** The user who is signing in; with an alias, the user they act as. */
export async function readUser(userId: number, alias: string | undefined): Promise<User> {
  const read = async (id: number) =>
    withSoundNames(await userHandler.getUser<UserRecord>(id, true));
  const person = userFactory.createUser(await read(userId));
  return alias ? userFactory.createImpersonatedUser(await read(Number(alias)), person) : person;
}
