import type { User } from '@/domain/people/User';
import { userFactory } from '@/domain/people/userFactory';
import { userHandler } from '@/requests/account/userHandlers';
import type { UserRecord } from '@/requests/account/userRecord';

/** The user who is signing in; with an alias, the user they act as. */
export async function readUser(userId: number, alias: string | undefined): Promise<User> {
  const read = (id: number) => userHandler.getUser<UserRecord>(id, true);
  const person = userFactory.createUser(await read(userId));
  return alias ? userFactory.createImpersonatedUser(await read(Number(alias)), person) : person;
}
