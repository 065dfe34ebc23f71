import '../session.texts';
import { isSilence } from '@/api/failure';
import { inject } from '@/platform/injector';
import { pause } from '@/platform/lifetime';
import { type SAMLToken, SAMLTokenHandler } from '@/requests/account/samlHandlers';
import type { SignInRejection } from '../authService';
import { requireAccess } from '../requireAccess';

const PAUSE = 2000;
/** Somebody who takes longer has gone away; the service has forgotten the token by then. */
const LONGEST_WAIT = 10 * 60_000;

/** Asks how the single sign-on went until the identity provider has decided, then signs in. */
export async function pollSAMLLoginResult(token: string, lifetime: AbortSignal): Promise<void> {
  const { user_id, key_id, key } = await waitForDecision(token, lifetime);
  if (!user_id || !key) throw { customMessage: 'LOGIN.SSO.REFUSED' } satisfies SignInRejection;
  const config = inject('configService');
  await requireAccess(
    await inject('userService').loginWithStoredCredentials(
      key,
      key_id,
      user_id,
      config.getUrl(),
      undefined,
      config.getWssEndpoint(),
    ),
  );
}

async function waitForDecision(token: string, lifetime: AbortSignal): Promise<SAMLToken> {
  const end = Date.now() + LONGEST_WAIT;
  while (Date.now() < end) {
    await pause(PAUSE, lifetime);
    const answer = await SAMLTokenHandler.getSAMLToken(token).catch(ignoreOutage);
    lifetime.throwIfAborted();
    if (answer && (answer.key || answer.status === 'REFUSED')) return answer;
  }
  return {};
}

/** The person is at the identity provider; a short outage here need not concern them. */
function ignoreOutage(error: unknown): undefined {
  if (isSilence(error)) return;
  throw error;
}
