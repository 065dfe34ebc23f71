import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { openFirstScreen } from '../openFirstScreen';
import { requireAccess } from '../requireAccess';
import { translate } from '../session.texts';
import { explainSignInFailure } from '../signIn/signInFailure';
import { tellSignInFailure } from '../signIn/tellSignInFailure';
import { takeHandOver } from './handOver';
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
    try {
      await signIn(query);
    } catch (error) {
      loader.hideLoader();
      const stateToGo = typeof target === 'string' ? target : '';
      await openFirstScreen(fallback, { stateToGo, stateToGoParams: targetParams });
      if (error === undefined) return;
      logFailure('The hand-off failed', error);
      tellSignInFailure({ title: 'LOGIN.SSO.REFUSED', ...explainSignInFailure(error) });
      return;
    }
    const agentId = query.get('agentid');
    if (agentId) window.jumpToAgent = agentId;
    await openFirstScreen(typeof target === 'string' ? target : target(), targetParams);
  },
};

/**
 * Where nothing usable is handed over, whoever is signed in goes on. Rejects without an error when that is
 * nobody.
 */
async function signIn(query: URLSearchParams): Promise<void> {
  const users = inject('userService');
  const key = query.get('k');
  const alias = query.get('iid') ?? undefined;
  const read = (name: string) => unscramble(key, query.get(name));
  const [username, password, authKey] = [read('u'), read('p'), read('a')];
  const isNamed = query.has('u') && query.has('p');
  if (isNamed && username && password) {
    return requireAccess(await users.login(username, password, undefined, alias));
  }
  const endpoints = { cellUrl: read('e'), wssEndpoint: read('w') };
  const isTrusted = Object.values(endpoints).every((url) => !url || isTrustedCell(url));
  if (isNamed || !authKey || !isTrusted) {
    return requireAccess(await users.loginWithStoredCredentials());
  }
  const session = {
    key: authKey,
    keyId: numberIn(query.get('kid')),
    userId: numberIn(query.get('id')),
    alias,
    ...endpoints,
  };
  return requireAccess(await users.loginWithStoredCredentials(session));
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
