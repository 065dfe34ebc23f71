import { logFailure } from '@/api/failure';
import type { User } from '@/domain/people/User';
import { fetchScript } from '@/kit/fetchScript';
import { inject } from '@/platform/injector';
import { requireAccess } from '../requireAccess';

export interface Credentials {
  email: string;
  password: string;
  rememberMe: boolean;
  /** Given when the account asks for a one-time code. */
  code?: string | undefined;
}

/** An endpoint typed by hand is the cell itself. The websockets of the cell before are not its own. */
export function setCustomCell(endpoint: string): void {
  const config = inject('configService');
  config.setCellUrl(`${endpoint.replace(/\/+$/, '')}/user-api/v1/`);
  config.setWssCellUrl('');
}

/** Signs in with what was typed, at an endpoint typed by hand if there is one. */
export async function signInWith(
  { email, password, rememberMe, code }: Credentials,
  endpoint?: string,
): Promise<void> {
  const users = inject('userService');
  inject('authService').data.rememberMe = rememberMe;
  if (endpoint) setCustomCell(endpoint);
  const user = endpoint
    ? await users.loginCell(email, password, code)
    : await users.login(email, password, code);
  await requireAccess(user);
  keepChoice(user.id, rememberMe).catch((error) =>
    logFailure('The choice to stay signed in was not kept', error),
  );
}

async function keepChoice(userId: number | undefined, rememberMe: boolean): Promise<void> {
  const { populateRememberMeIDB } = await fetchScript(() => import('../rememberMeDatabase'));
  if (userId) await populateRememberMeIDB(userId, rememberMe);
}

/** Another person's name never opens the session of an earlier visit. */
export const isOwnerOfSession = (email: string): boolean =>
  email === inject('$localStorage').get('tarvex.username');

/** True when the session of an earlier visit still opens; if not, what was typed counts. */
export async function retryStoredSession({ password }: Credentials): Promise<boolean> {
  let user: User;
  try {
    user = await inject('userService').loginWithStoredCredentials();
  } catch (error) {
    if (password) return false;
    throw error;
  }
  await requireAccess(user);
  return true;
}
