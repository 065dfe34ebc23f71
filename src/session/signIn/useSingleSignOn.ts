/*
 * Gives the form a function that checks the address, fetches the script for single sign-on and
 * runs it. Success goes to onSignedIn, and problems with the address or the sign-on go to
 * onProblem.
 */
import '../session.texts';
import { logFailure } from '@/api/failure';
import { neededScript } from '@/components/neededScript';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { inject } from '@/platform/injector';
import { type Explanation, explainSingleSignOnFailure } from './signInFailure';
import type { Target } from './startSingleSignOn';

interface SingleSignOnOptions {
  target: Target;
  endpoint: string | undefined;
  onSignedIn: () => void;
  onProblem: (problem: Explanation | undefined) => void;
}

/** Starts the single sign-on of an address. Most people never do, so it is fetched when they do. */
export function useSingleSignOn({ target, endpoint, onSignedIn, onProblem }: SingleSignOnOptions) {
  return async (email: string) => {
    const isValid = isMailAddress(email);
    // Also clears the problem of an earlier attempt when the address is valid.
    onProblem(isValid ? undefined : { message: 'LOGIN.INVALID_EMAIL' });
    if (!isValid || inject('globalLoaderService').loader.display) return;
    // Its absence has been told.
    const script = await neededScript(() => import('./startSingleSignOn')).catch(() => undefined);
    if (!script) return;
    try {
      // False is no failure: the person gave up, or the browser is already leaving this page for
      // the identity provider.
      if (await script.startSingleSignOn(email, target, endpoint)) onSignedIn();
    } catch (error) {
      // The sign-on shows the loader before its first request and may throw with it still up,
      // which would keep the form covered.
      inject('globalLoaderService').hideLoader();
      logFailure('The single sign-on failed', error);
      onProblem(explainSingleSignOnFailure(error));
    }
  };
}
