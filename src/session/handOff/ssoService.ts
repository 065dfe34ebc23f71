import '../session.texts';
import { isFailure, logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { openFirstScreen } from '../openFirstScreen';
import { requireAccess } from '../requireAccess';
import { type Explanation, explainSignInFailure } from '../signIn/signInFailure';
import { tellSignInFailure } from '../signIn/tellSignInFailure';
import { translate } from './handOff.texts';
import { takeHandOver } from './handOver';
import { mayBecome } from './mayBecome';
import { isTrustedCell } from './trustedCell';

declare global {
  interface Window {
    /** The site that the hand-off was about, for the modules that the site's screens load. */
    jumpToAgent?: string;
  }
}

export const ssoService = {
  /** Signs in with what the address hands over, and goes to the target; otherwise to the fallback. */
  async handleSso(target: string | (() => string), fallback: string, targetParams: object = {}) {
    const loader = inject('globalLoaderService');
    loader.showLoader(translate('SIGNUP.AUTHENTICATING'));
    const query = takeHandOver();
    let isLedOn: boolean;
    try {
      isLedOn = await signIn(query);
    } catch (error) {
      loader.hideLoader();
      const stateToGo = typeof target === 'string' ? target : '';
      await openFirstScreen(fallback, { stateToGo, stateToGoParams: targetParams });
      if (error === undefined) return;
      logFailure('The hand-off failed', error);
      tellSignInFailure({ title: 'LOGIN.SSO.REFUSED', ...explainHandOffFailure(error) });
      return;
    }
    // The rest of a link that was refused is about the other account too.
    if (!isLedOn) {
      loader.hideLoader();
      return openFirstScreen(
        inject('userService').getUser().isLogged() ? 'app.overview' : fallback,
      );
    }
    const agentId = query.get('agentid');
    if (agentId) window.jumpToAgent = agentId;
    await openFirstScreen(typeof target === 'string' ? target : target(), targetParams);
  },
};

/** Nobody has typed anything that could be wrong. */
const explainHandOffFailure = (error: unknown): Explanation =>
  isFailure(error, 401) ? { message: 'LOGIN.SSO.LINK_ENDED' } : explainSignInFailure(error);

/**
 * Where nothing usable is handed over, whoever is signed in goes on. Rejects without an error when that is
 * nobody. False when the person has refused to become somebody else.
 */
async function signIn(query: URLSearchParams): Promise<boolean> {
  const users = inject('userService');
  const key = query.get('k');
  const alias = query.get('iid') ?? undefined;
  const read = (name: string) => unscramble(key, query.get(name));
  const [username, password, authKey] = [read('u'), read('p'), read('a')];
  const isNamed = query.has('u') && query.has('p');
  const goOn = async () => requireAccess(await users.loginWithStoredCredentials());
  const stay = async () => {
    await goOn().catch((error) => error && Promise.reject(error));
    return false;
  };
  if (isNamed && username && password) {
    if (!(await mayBecome({ name: username }))) return stay();
    // As with a key: a password that is wrong by now would sign them out.
    if (users.getUser().isLogged()) return goOn().then(() => true);
    await requireAccess(await users.login(username, password, undefined, alias));
    return true;
  }
  const [cellUrl, wssEndpoint] = [read('e'), read('w')];
  const isTrusted = [cellUrl, wssEndpoint].every((url) => !url || isTrustedCell(url));
  const isKeyOfUse = authKey && isTrusted && !users.getUser().isLogged();
  if (isNamed || !isKeyOfUse) return goOn().then(() => true);
  const [keyId, userId] = [numberIn(query.get('kid')), numberIn(query.get('id'))];
  if (!(await mayBecome({ id: userId }))) return stay();
  await requireAccess(
    await users.loginWithStoredCredentials(authKey, keyId, userId, cellUrl, alias, wssEndpoint),
  );
  return true;
}

function unscramble(key: string | null, text: string | null): string | undefined {
  if (!key || !text) return undefined;
  try {
    return inject('XORCipher').decode(key, text);
  } catch {
    return undefined;
  }
}

const numberIn = (text: string | null) => (text ? Number.parseInt(text, 10) : undefined);
