import { isFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { findCell } from '../findCell';

/**
 * For a request that opens an account: where its answer is lost on the way it is sent again, and refused
 * because the account is there. It is this person's own when the new password opens it.
 */
export async function unlessCreatedAlready(
  error: unknown,
  username: string,
  password: string,
): Promise<void> {
  if (!isFailure(error, 401) && !isFailure(error, 409)) throw error;
  try {
    await findCell(username);
    await inject('authService').getAuthentication(username, password);
  } catch {
    throw error;
  }
}
