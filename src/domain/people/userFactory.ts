import type { UserRecord } from '@/requests/account/userRecord';
import { User } from './User';

declare module '@/platform/injector' {
  interface Services {
    userFactory: typeof userFactory;
  }
}

export const userFactory = {
  /** Without a record: the empty user that stands for nobody signed in. */
  createUser: (record?: UserRecord) => new User(record),

  createImpersonatedUser(record: UserRecord, impersonator: User): User {
    const user = new User(record);
    user.impersonatedBy = impersonator;
    return user;
  },
};
