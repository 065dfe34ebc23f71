import { isFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { userSignupDataHandler } from '@/requests/account/userCredentialsHandler';
import type { MarketplaceLink } from './marketplaceLink';
import { type PersonForm, type PreparedData, toPersonForm } from './personForm';

/** An account that a marketplace has opened for somebody, without a password so far. */
export interface PreparedAccount {
  username: string;
  token: string;
  person: PersonForm;
}

/** An address may have made a blank of each "+". */
function decode(text: string): string {
  try {
    return inject('tvxBase64').decode(text.replaceAll(' ', '+'));
  } catch {
    return '';
  }
}

/** By the two parameters of the link; nothing when they can't be read. */
export async function readPreparedAccount(
  link: MarketplaceLink | undefined,
): Promise<PreparedAccount | undefined> {
  const username = decode(link?.u ?? '');
  const token = decode(link?.t ?? '');
  if (!username || !token) return undefined;
  // Whoever is signed in here is somebody else.
  if (inject('userService').getUser().isLogged()) await inject('userService').logout();
  const data = await userSignupDataHandler
    .getUserSignupData(username, token)
    .catch((error): PreparedData => {
      if (isFailure(error, 404)) return {};
      throw error;
    });
  return { username, token, person: toPersonForm(data) };
}
