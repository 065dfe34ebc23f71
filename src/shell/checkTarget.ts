import type { User } from '@/domain/people/User';
import { siteLists } from '@/sites/siteLists';
import { defaultHomeState, getRootState, NOT_LOGGED_USER_STATE } from './homeState';
import type { Access } from './screenState';

export interface Redirect {
  to: string;
  params: Record<string, unknown>;
}

interface Visit {
  target: string;
  params: Record<string, unknown>;
  /** The state being left; empty on the first load. */
  from: string;
  user: User;
  /** A link that names a site, until it has been followed. */
  siteLink: Redirect | undefined;
  /** What the router knows of a state; nothing for one that does not exist. */
  accessOf: (state: string) => Access | undefined;
}

export const isForbidden = ({ isAllowed = () => true }: Access, user: User): boolean =>
  isAllowed(user) !== true;

/** Whether a signed-in user may go where they want to go; if not, where they go instead. */
export function checkTarget({
  target,
  params,
  from,
  user,
  siteLink,
  accessOf,
}: Visit): Redirect | 'allowed' {
  const chosenHome = getRootState(user);
  if (siteLink && (target === chosenHome || target === NOT_LOGGED_USER_STATE)) return siteLink;

  const homeAccess = accessOf(chosenHome);
  const isHomeOpen = homeAccess && !isForbidden(homeAccess, user);
  const to = isHomeOpen ? chosenHome : defaultHomeState(user);
  // What a colleague has searched and sent a link to, this user finds in the list of their own.
  const isOtherList = siteLists.includes(target) && siteLists.includes(to);
  const home = { to, params: isOtherList ? params : {} };

  const access = accessOf(target) ?? {};
  const isFirst = from === '' || from === 'welcome';
  if (isFirst && !access.isEntry) {
    console.warn('Entry Point not allowed, redirecting to home');
    return home;
  }
  if (isForbidden(access, user)) {
    // It is also where a visit without any target goes, which is no mistake to warn of.
    if (target !== NOT_LOGGED_USER_STATE) console.warn('Forbidden state, redirecting to home');
    return home;
  }
  return 'allowed';
}
