import '../session.texts';
import { TvxSpinner } from '@/kit/layers/TvxSpinner';
import { isInDesktopShell } from '@/platform/electronEventService';
import { inject } from '@/platform/injector';
import { openableAddress } from '@/platform/openableAddress';
import { isNativeApp } from '@/platform/platformDetector';
import { SAMLSSORequestHandler } from '@/requests/account/samlHandlers';
import { findCell } from '../findCell';
import { expectReturn, giveUpReturn } from '../handOff/expectedReturn';
import { translate } from './otherForms.texts';
import { pollSAMLLoginResult } from './pollSAMLLoginResult';
import { setCustomCell } from './signInWith';

export interface Target {
  stateToGo: string;
  stateToGoParams: object;
}

/**
 * Lets the company's identity provider sign somebody in. In a browser the page is left, and comes back
 * signed in. Elsewhere a browser opens beside it: settles with true once that has signed them in, with
 * false when they gave up.
 */
export async function startSingleSignOn(
  email: string,
  { stateToGo, stateToGoParams }: Target,
  endpoint?: string,
): Promise<boolean> {
  const config = inject('configService');
  const loader = inject('globalLoaderService');
  const isNative = isNativeApp() || isInDesktopShell();
  loader.showLoader(translate('SIGNUP.AUTHENTICATING'));
  let userId: number | undefined;
  if (endpoint) setCustomCell(endpoint);
  else userId = await findCell(email);

  const redirect = { stateName: stateToGo || 'app.overview', stateParams: stateToGoParams };
  const state = isNative
    ? 'sso-success'
    : `webapp/#/sso?redirect=${encodeURIComponent(JSON.stringify(redirect))}`;
  const { token, saml_sso } = await SAMLSSORequestHandler.postSAMLSSORequest(
    email,
    config.getFullUrl() + state,
    isNative,
  );
  if (isNative) return waitBesideBrowser(token, saml_sso);

  const address = openableAddress(saml_sso);
  if (!address) throw new Error('The identity provider has no address that can be opened');
  // The back button shows this page as it was left: with the form, not the loader.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    loader.hideLoader();
    giveUpReturn();
  });
  expectReturn(email, userId);
  location.assign(address);
  return false;
}

async function waitBesideBrowser(token: string, address: string): Promise<boolean> {
  inject('globalLoaderService').hideLoader();
  const polling = new AbortController();
  const popupId = 'tvx-single-sign-on';
  const cancelled = inject('tvxPopup')
    .alert({
      popupId,
      okText: translate('CANCEL'),
      contentTemplate: (
        <div className="tvx-sign-in__waiting">
          <TvxSpinner displaySpinner hideMsg width={50} />
          <b>{translate('LOGIN.SSO.WAITING')}</b>
        </div>
      ),
    })
    .then(() => polling.abort());
  inject('externalBrowser').openUrl(address);
  try {
    await pollSAMLLoginResult(token, polling.signal);
    return true;
  } catch (error) {
    if (polling.signal.aborted) return false;
    throw error;
  } finally {
    // Once cancelled it has gone, and this may be the one of the next attempt.
    if (!polling.signal.aborted) inject('tvxPopup').popups[popupId]?.close();
    await cancelled;
  }
}
