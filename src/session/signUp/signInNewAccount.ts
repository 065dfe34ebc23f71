/*
 * Signs in to an account that was just created and opens its landing page. A failure never reaches
 * the caller as a failed sign-up: it is logged, and the sign-in screen opens with the same landing
 * page as its target.
 */
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { openFirstScreen } from '../openFirstScreen';
import { requireAccess } from '../requireAccess';
import { rememberPerson } from '../storedSession';
import type { getLandingPageState } from './landingPage';
import { translate } from './signUp.texts';

/** The account is there: whatever happens now, its owner can sign in by hand. */
export async function signInNewAccount(
  username: string,
  password: string,
  { stateName, stateParameters }: ReturnType<typeof getLandingPageState>,
): Promise<void> {
  const loader = inject('globalLoaderService');
  loader.showLoader(translate('SIGNUP.AUTHENTICATION_LOADER_MESSAGE'));
  // Tells in the catch how far it came: false means that the login failed, true that the access
  // was refused, and the popup words differ accordingly.
  let isSignedIn = false;
  try {
    const user = await inject('userService').login(username, password);
    isSignedIn = true;
    await requireAccess(user);
  } catch (error) {
    logFailure('The new account could not sign in', error);
    loader.hideLoader();
    // The sign-in proposes the name that was here last.
    rememberPerson(username);
    await openFirstScreen('welcome', { stateToGo: stateName, stateToGoParams: stateParameters });
    inject('tvxPopup').alert({
      title: translate('SIGNUP.READY.TITLE'),
      subTitle: translate(isSignedIn ? 'SIGNUP.READY.OTHER_EDITION' : 'SIGNUP.READY.TEXT'),
    });
    return;
  }
  // Stands outside the try, so that trouble in opening the screen is not reported as a failed
  // sign-in.
  await openFirstScreen(stateName, stateParameters);
}
