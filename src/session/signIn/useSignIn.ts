import { useState } from 'react';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import { track } from '@/platform/track';
import { isMailAddress } from './isMailAddress';
import { type Explanation, explainSignInFailure, isCodeRequest } from './signInFailure';
import { type Credentials, retryStoredSession, signInWith } from './signInWith';

interface SignInOptions {
  /** The stored session may still be good: an earlier start did not reach the service. */
  canRetry: boolean;
  /** Typed by hand, in place of the cell that the service names. */
  endpoint: string | undefined;
  /** Opens the first screen; the loader stays until that stands. */
  onSignedIn: () => void;
}

/** The sign-in behind the form: what went wrong, and whether a one-time code is asked for. */
export function useSignIn({ canRetry, endpoint, onSignedIn }: SignInOptions) {
  const [problem, setProblem] = useState<Explanation>();
  const [isCodeAsked, setCodeAsked] = useState(false);
  const [isRetryOpen, setRetryOpen] = useState(canRetry);

  const signIn = async (credentials: Credentials) => {
    track('LOGIN_CLICK_ON_LOGIN_BUTTON');
    const invalid = findInvalid(credentials);
    setProblem(invalid);
    if (invalid) return;

    const loader = inject('globalLoaderService');
    loader.showLoader(translate('SIGNUP.AUTHENTICATING'));
    setRetryOpen(false);
    try {
      const isRetried = isRetryOpen && !endpoint && (await retryStoredSession(credentials.email));
      if (!isRetried) await signInWith(credentials, endpoint);
      onSignedIn();
    } catch (error) {
      loader.hideLoader();
      if (isCodeRequest(error)) return setCodeAsked(true);
      logFailure('The sign-in failed', error);
      setProblem(explainSignInFailure(error, Boolean(credentials.code)));
    }
  };

  const startAnew = () => {
    setCodeAsked(false);
    setProblem(undefined);
  };

  return { signIn, problem, setProblem, isCodeAsked, startAnew };
}

function findInvalid({ email, password }: Credentials): Explanation | undefined {
  if (!isMailAddress(email)) return { message: 'LOGIN.INVALID_EMAIL' };
  return password ? undefined : { message: 'LOGIN.INVALID_PASSWORD' };
}
