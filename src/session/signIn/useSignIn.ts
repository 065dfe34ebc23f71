import { useState } from 'react';
import { isFailure, logFailure } from '@/api/failure';
import { isMailAddress } from '@/kit/form/isMailAddress';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { translate } from '../session.texts';
import { type Explanation, explainSignInFailure, isCodeRequest } from './signInFailure';
import { type Credentials, isOwnerOfSession, retryStoredSession, signInWith } from './signInWith';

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
    const loader = inject('globalLoaderService');
    // A second press before the loader stands would end the session that the first one opens.
    if (loader.loader.display) return;
    track('LOGIN_CLICK_ON_LOGIN_BUTTON');
    const mayRetry = isRetryOpen && !endpoint && isOwnerOfSession(credentials.email);
    // The stored session needs no password.
    const invalid = findInvalid(credentials, !mayRetry);
    setProblem(invalid);
    if (invalid) return;

    loader.showLoader(translate('SIGNUP.AUTHENTICATING'));
    if (credentials.password) setRetryOpen(false);
    try {
      const isRetried = mayRetry && (await retryStoredSession(credentials));
      if (!isRetried) await signInWith(credentials, endpoint);
      onSignedIn();
    } catch (error) {
      loader.hideLoader();
      if (isCodeRequest(error)) return setCodeAsked(true);
      logFailure('The sign-in failed', error);
      if (!credentials.password && isFailure(error, 401)) {
        setRetryOpen(false);
        return setProblem({ message: 'LOGIN.INVALID_PASSWORD' });
      }
      setProblem(explainSignInFailure(error, Boolean(credentials.code)));
    }
  };

  const startAnew = () => {
    setCodeAsked(false);
    setProblem(undefined);
  };

  return { signIn, problem, setProblem, isCodeAsked, startAnew };
}

function findInvalid(
  { email, password }: Credentials,
  needsPassword: boolean,
): Explanation | undefined {
  if (!isMailAddress(email)) return { message: 'LOGIN.INVALID_EMAIL' };
  return password || !needsPassword ? undefined : { message: 'LOGIN.INVALID_PASSWORD' };
}
