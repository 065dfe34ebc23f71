import '../session.texts';
import { isFailure } from '@/api/failure';
import type { TextKey } from '@/platform/texts';

export interface Explanation {
  title?: TextKey;
  message: TextKey;
}

/** The second step is needed, and whoever signs in doesn't want to set it up. */
export const SET_UP_REFUSED = '2FA Required';

/** Why a sign-in failed, in the words that the person in front of it needs. */
export function explainSignInFailure(error: unknown, isCodeGiven = false): Explanation {
  if (isRejection(error)) return { message: error.customMessage };
  if (error === SET_UP_REFUSED) return { message: SET_UP_REFUSED };
  const { status, code } = isFailure(error) ? error : { status: 0, code: undefined };
  if (status === 400) {
    if (isCodeGiven) {
      return {
        title: 'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_TITLE',
        message: 'LOGIN.2FA.MODAL.ERROR_INVALID_CODE_MESSAGE',
      };
    }
    if (code === 'TEMPORARILY_LOCKED') return { message: 'LOGIN.TEMPORARILY_LOCKED' };
    if (code === 'BACKOFFICE') {
      return { title: 'LOGIN.BACKOFFICE.TITLE', message: 'LOGIN.BACKOFFICE.MESSAGE' };
    }
    return { message: 'LOGIN.OPS_CANT_CONNECT_SERVER' };
  }
  if (status === 401) return { message: 'LOGIN.WRONG_CREDENTIALS' };
  return explainOutage(status);
}

/** Why an earlier visit's session did not open again: nobody has typed anything that could be wrong. */
export function explainEndedSession(error: unknown): Required<Explanation> {
  return isFailure(error, 401)
    ? { title: 'LOGIN.AUTHENTICATION_EXPIRED', message: 'LOGIN.ENTER_CREDENTIALS_TRY_AGAIN' }
    : explainOutage(isFailure(error) ? error.status : 0);
}

const explainOutage = (status: number): Required<Explanation> =>
  status === 502 || status === 503
    ? { title: 'LOGIN.SERVICE_UNAVAILABLE', message: 'LOGIN.STATUS_PROBLEMS' }
    : { title: 'LOGIN.CONNECTION_FAILED', message: 'LOGIN.CANT_CONNECT_TRY_AGAIN' };

export function explainSingleSignOnFailure(error: unknown): Explanation {
  const isRefused = isFailure(error) && error.status >= 400 && error.status < 500;
  return isRefused && error.status !== 401
    ? { title: 'LOGIN.SSO.NOT_AVAILABLE', message: 'LOGIN.SSO.ASK_ADMINISTRATOR' }
    : explainSignInFailure(error);
}

export function isCodeRequest(error: unknown): boolean {
  return (error as { code?: unknown } | undefined)?.code === 'OTP_REQUIRED';
}

function isRejection(error: unknown): error is { customMessage: TextKey } {
  return typeof error === 'object' && error !== null && 'customMessage' in error;
}
