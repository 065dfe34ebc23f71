import './session.texts';
import type { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { SignInRejection } from './authService';

/** People of another edition are signed out again, and told no more than a stranger. */
export async function requireAccess(user: User): Promise<void> {
  if (user.isLogged() && inject('aclService').canAccess(settings.APPLICATION_IDENTIFIER)) return;
  await inject('userService').logout();
  throw { customMessage: 'LOGIN.WRONG_CREDENTIALS' } satisfies SignInRejection;
}
