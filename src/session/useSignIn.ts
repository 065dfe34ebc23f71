import { useState } from 'react';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import type { TextKey } from '@/platform/texts';
import { type Explanation, explainSignInFailure } from './signInFailure';

export interface Credentials {
  email: string;
  password: string;
  rememberMe: boolean;
  /** Given when the account asks for a one-time code. */
  code?: string;
}

interface SignInOptions {
  /** The stored session may still be good: an earlier start did not reach the service. */
  canRetry: boolean;
  onSignedIn: () => void;
}

/** The sign-in behind the form: what it is doing, what went wrong and whether a code is asked for. */
export function useSignIn({ canRetry, onSignedIn }: SignInOptions) {
  const [isBusy, setBusy] = useState(false);
  const [problem, setProblem] = useState<Explanation>();
  const [isCodeAsked, setCodeAsked] = useState(false);
  const [isRetryOpen, setRetryOpen] = useState(canRetry);

  const signIn = async ({ email, password, rememberMe, code }: Credentials) => {
    const invalid = findInvalid(email, password);
    setProblem(invalid && { message: invalid });
    if (invalid) return;

    const users = inject('userService');
    inject('authService').data.rememberMe = rememberMe;
    setBusy(true);
    try {
      // Another person's name must never open the stored session.
      const isSamePerson = email === inject('$localStorage').get('tarvex.username');
      const retried =
        isRetryOpen &&
        isSamePerson &&
        (await users.loginWithStoredCredentials().catch(() => undefined));
      setRetryOpen(false);
      if (!retried) await users.login(email, password, code);
      onSignedIn();
    } catch (error) {
      if (isCodeRequest(error)) setCodeAsked(true);
      else {
        logFailure('The sign-in failed', error);
        setProblem(explainSignInFailure(error, Boolean(code)));
      }
    } finally {
      setBusy(false);
    }
  };

  return { signIn, isBusy, problem, isCodeAsked, stopAskingForCode: () => setCodeAsked(false) };
}

function findInvalid(email: string, password: string): TextKey | undefined {
  if (!/^\S+@\S+\.\S+$/.test(email)) return 'LOGIN.INVALID_EMAIL';
  return password ? undefined : 'LOGIN.INVALID_PASSWORD';
}

function isCodeRequest(error: unknown): boolean {
  return (error as { code?: unknown } | undefined)?.code === 'OTP_REQUIRED';
}
