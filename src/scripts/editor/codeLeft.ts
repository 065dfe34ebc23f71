import { inject } from '@/platform/injector';

interface CodeLeft {
  text: string;
  /** What was stored when the person began. */
  opened: string;
}

/** What could not be saved any more when a session ended, by whose it is. It is gone with the page. */
const left = new Map<string, CodeLeft>();

/** For the person who is signed in, in the account that they work in: scripts are numbered in each. */
export function codeLeftIn(driverId: number) {
  const user = inject('userService').getUser();
  const { id } = user.getImpersonator() ?? user;
  const name = `${id} ${user.id} ${driverId}`;
  return {
    read: () => left.get(name),
    keep: (code: CodeLeft) => void left.set(name, code),
    forget: () => void left.delete(name),
  };
}
