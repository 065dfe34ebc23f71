import type { User } from '@/entities/User';
import { inject } from '@/platform/injector';
import { requireAccess } from '../requireAccess';

export interface Credentials {
  email: string;
  password: string;
  rememberMe: boolean;
  /** Given when the account asks for a one-time code. */
  code?: string | undefined;
}

/** An endpoint typed by hand is the cell itself. */
export const cellUrlOf = (endpoint: string): string =>
  `${endpoint.replace(/\/+$/, '')}/user-api/v1/`;

/** Signs in with what was typed, at an endpoint typed by hand if there is one. */
export async function signInWith(
  { email, password, rememberMe, code }: Credentials,
  endpoint?: string,
): Promise<void> {
  const users = inject('userService');
  inject('authService').data.rememberMe = rememberMe;
  if (endpoint) inject('configService').setCellUrl(cellUrlOf(endpoint));
  await requireAccess(
    endpoint
      ? await users.loginCell(email, password, code)
      : await users.login(email, password, code),
  );
}

/** True when the session of an earlier visit still opens. Another person's name never opens it. */
export async function retryStoredSession(email: string): Promise<boolean> {
  if (email !== inject('$localStorage').get('tarvex.username')) return false;
  let user: User;
  try {
    user = await inject('userService').loginWithStoredCredentials();
  } catch {
    return false;
  }
  await requireAccess(user);
  return true;
}
