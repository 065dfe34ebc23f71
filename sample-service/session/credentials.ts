import type { Account } from '../accounts/accounts.records';
import type { World } from '../core/records';
import { Refusal } from '../core/refusal';

/** The same for an unknown name: nobody learns who has an account. */
export const WRONG_CREDENTIALS = new Refusal(
  401,
  'INVALID_CREDENTIALS',
  'Wrong user name or password',
);

export const findAccount = ({ records }: World, name: string): Account | undefined =>
  [...records.accounts.values()].find((account) =>
    [account.name, account.short_name].includes(name.toLowerCase()),
  );

/** `secretOf` tells what proves who they are where that isn't the password. */
export function checkCredentials(
  world: World,
  authorization = '',
  secretOf = (account: Account): string | undefined => account.password,
): Account {
  const [name = '', password] = decodeBasic(authorization).split(/:(.*)/s);
  const account = findAccount(world, name);
  if (!account || account.usesSingleSignOn || !password || secretOf(account) !== password) {
    throw WRONG_CREDENTIALS;
  }
  if (account.isLocked) throw new BareRefusal(400, 'TEMPORARILY_LOCKED');
  return account;
}

function decodeBasic(authorization: string): string {
  try {
    const bytes = atob(authorization.replace(/^Basic /, ''));
    return new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
  } catch {
    return '';
  }
}

/** A few refusals of the account services are a bare code, without a record around it. */
export class BareRefusal extends Refusal {
  override toResponse(): Response {
    return Response.json({ error: this.code }, { status: this.status });
  }
}
